import { inLocale, type LocalText } from './data/localText.ts';
import { refusalTexts } from './data/texts/refusals.ts';

const textsByCode: Readonly<Record<string, LocalText>> = refusalTexts;

/** What the backend refuses to do: thrown by any route. */
export class Refusal extends Error {
  readonly status: number;
  readonly code: string;
  /** That of the vehicle in question. */
  readonly family: string | null;
  readonly #text: LocalText | undefined;

  constructor(status: number, code: keyof typeof refusalTexts);
  /** With a text of its own; one in English only is for mistakes of the app, which no user should meet. */
  constructor(status: number, code: string, text: LocalText | string, family?: string | null);
  constructor(
    status: number,
    code: string,
    text: LocalText | string | undefined = textsByCode[code],
    family: string | null = null,
  ) {
    super(typeof text === 'string' ? text : text?.en);
    this.status = status;
    this.code = code;
    this.family = family;
    this.#text = typeof text === 'string' ? undefined : text;
  }

  messageIn(locale: string): string {
    return this.#text ? inLocale(this.#text, locale) : this.message;
  }
}
