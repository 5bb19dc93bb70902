import { inLocale, type LocalText } from './data/localText.ts';
import { refusalTexts } from './data/texts/refusals.ts';

const textsByCode: Readonly<Record<string, LocalText>> = refusalTexts;

/** What the backend refuses to do: thrown by any route, answered as {"message", "code"}. */
export class Refusal extends Error {
  readonly status: number;
  readonly code: string;

  constructor(status: number, code: keyof typeof refusalTexts);
  /** For mistakes of the app, which no user should meet. */
  constructor(status: number, code: string, message: string);
  constructor(status: number, code: string, message?: string) {
    super(message);
    this.status = status;
    this.code = code;
  }

  messageIn(locale: string): string {
    const text = textsByCode[this.code];
    return text ? inLocale(text, locale) : this.message;
  }
}
