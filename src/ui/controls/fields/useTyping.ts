import { type FocusEvent, type KeyboardEvent, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { applyTextFilters, emojiStripInputFilter, lengthInputFilter, type TextInputFilter } from '#core/textFilters.ts';
import { focusFirstFault } from '#ui/focus/focusFirstFault.ts';

type TextElement = HTMLInputElement | HTMLTextAreaElement;

export interface TypingOptions {
  /** What the field shows at first. A changed one replaces what has been typed. */
  initialText?: string;
  /** Applied in turn to whatever is typed or pasted. Emoji never get through. */
  inputFilters?: readonly TextInputFilter[];
  /** Counted once the filters have done their work, which a browser's own limit doesn't wait for. */
  maxLength?: number;
  /** The key of the on-screen keyboard: to the next field, or done with typing. */
  inputAction?: 'next' | 'done';
  onChanged?: (text: string) => void;
  onFocusLost?: (text: string) => void;
  /** Called after the keyboard's action key has done its work. */
  onSubmitted?: (text: string) => void;
}

/** What all text inputs have in common. The text lives in the element; `ref` gives the element itself. */
export function useTyping<Element extends TextElement>(ref: Ref<Element> | undefined, options: TypingOptions) {
  const { initialText = '', inputFilters = [], maxLength = Number.POSITIVE_INFINITY, inputAction = 'next' } = options;
  const { onChanged, onFocusLost, onSubmitted } = options;
  const element = useRef<Element>(null);
  useImperativeHandle(ref, () => element.current as Element);

  // The text before the current edit. Its owner may have replaced it since the last one.
  const before = useRef(initialText);
  useEffect(() => {
    const remember = (event: Event) => {
      if (!(event as InputEvent).isComposing) before.current = element.current?.value ?? '';
    };
    const input = element.current;
    input?.addEventListener('beforeinput', remember);
    return () => input?.removeEventListener('beforeinput', remember);
  }, []);

  const isComposing = useRef(false);
  const latest = useRef(initialText);
  /** Once dictation, or whatever else composes, is done: it would go on behind the owner's text. */
  const showOwnersText = () => {
    if (isComposing.current || latest.current === initialText) return;
    latest.current = initialText;
    // What the owner was just told comes back to the field when the owner keeps it.
    if (element.current && initialText !== before.current) element.current.value = initialText;
    before.current = initialText;
  };
  useEffect(showOwnersText, [initialText]);

  const accept = (input: Element, isComposing: boolean) => {
    const filters = [...inputFilters, emojiStripInputFilter, lengthInputFilter(maxLength)];
    const caret = input.selectionEnd ?? input.value.length;
    const accepted = applyTextFilters(filters, before.current, input.value, caret);
    // An input method loses its place when the text changes under it: its work is corrected when it is done.
    if (!isComposing && accepted.value !== input.value) {
      input.value = accepted.value;
      input.setSelectionRange(accepted.caret, accepted.caret);
    }
    if (accepted.value === before.current) return;
    before.current = accepted.value;
    onChanged?.(accepted.value);
  };

  return {
    ref: element,
    defaultValue: initialText,
    enterKeyHint: inputAction,
    onInput: ({ currentTarget, nativeEvent }: { currentTarget: Element; nativeEvent: Event }) =>
      accept(currentTarget, (nativeEvent as InputEvent).isComposing),
    onCompositionStart: ({ currentTarget }: { currentTarget: Element }) => {
      isComposing.current = true;
      before.current = currentTarget.value;
    },
    onCompositionEnd: ({ currentTarget }: { currentTarget: Element }) => {
      isComposing.current = false;
      accept(currentTarget, false);
      showOwnersText();
    },
    onBlur: ({ currentTarget }: FocusEvent<Element>) => {
      isComposing.current = false;
      onFocusLost?.(currentTarget.value);
    },
    onKeyDown: (event: KeyboardEvent<Element>) => {
      const field = event.currentTarget;
      const isOnScreen = matchMedia('(pointer: coarse)').matches;
      const isLineBreak = field instanceof HTMLTextAreaElement && !isOnScreen;
      if (event.key !== 'Enter' || event.nativeEvent.isComposing || isLineBreak) return;
      event.preventDefault();
      if (inputAction === 'next') fieldAfter(field)?.focus();
      else if (isOnScreen) field.blur();
      if (!onSubmitted) return;
      onSubmitted(field.value);
      focusFirstFault();
    },
  };
}

/** The next field of the same page or dialog that can be typed into. */
function fieldAfter(field: TextElement): HTMLElement | undefined {
  const fields = field
    .closest('main, dialog')
    ?.querySelectorAll<HTMLElement>('textarea:enabled, input:enabled:not([type="checkbox"], [type="radio"])');
  const following = [...(fields ?? [])].filter(
    other => field.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING,
  );
  return following.find(other => !other.matches(':read-only') && other.checkVisibility());
}
