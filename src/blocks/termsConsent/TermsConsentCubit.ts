import { Cubit } from '#core/Cubit.ts';
import type { LegalType } from '#data/models/enumerations.ts';
import type { LegalContent } from '#data/models/legalContent.ts';
import type { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { type TextKey, text } from '#l10n/texts.ts';

export interface TermsConsentState {
  readonly isAccepted: boolean;
  readonly error: TextKey | null;
  readonly isLoading: boolean;
  /** These two are for one emission only: a text that the user wants to read, or why there is none. */
  readonly opened: { readonly type: LegalType; readonly content: LegalContent } | null;
  readonly message: string | null;
}

/** Whether the user agrees to the terms of a request, and the texts that he can read before. */
export class TermsConsentCubit extends Cubit<TermsConsentState> {
  protected override readonly oneShot = { opened: null, message: null };
  readonly #legal: LegalContentRepository;
  readonly #refusal: TextKey;

  constructor(
    legal: LegalContentRepository,
    { isAccepted = true, refusal = 'acceptTermsValidationMessage' as TextKey } = {},
  ) {
    super({ isAccepted, error: null, isLoading: false, opened: null, message: null });
    this.#legal = legal;
    this.#refusal = refusal;
  }

  setAccepted = (isAccepted: boolean): void =>
    this.emit(this.copy({ isAccepted, error: isAccepted ? null : this.state.error }));

  /** Answers whether the request may be sent, and says what is missing if not. */
  check = (): boolean => {
    const { isAccepted } = this.state;
    this.emit(this.copy({ error: isAccepted ? null : this.#refusal }));
    return isAccepted;
  };

  async openText(type: LegalType): Promise<void> {
    if (this.state.isLoading) return;
    this.emit(this.copy({ isLoading: true }));
    const result = await this.#legal.fetchLegalContent(type);
    const content = result.ok ? result.value : null;
    const message = result.ok ? text('noContentAvailable') : result.failure.message;
    this.emit(this.copy({ isLoading: false, ...(content ? { opened: { type, content } } : { message }) }));
  }
}
