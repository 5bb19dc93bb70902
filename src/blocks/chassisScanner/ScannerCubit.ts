import { Cubit } from '#core/Cubit.ts';
import type { Box, Size, Turn } from '#core/geometry.ts';
import { cut, drawPhoto } from '#platform/pictures.ts';
import type { RecognisedWord, TextRecogniser } from '#platform/textRecognition.ts';
import { asChassisNumber, isNearlyChassisNumber } from './chassisNumber.ts';
import { Tally } from './Tally.ts';

interface ScannerState {
  readonly number: string;
  /** What was last read, and the size of the picture it was in. */
  readonly words: readonly RecognisedWord[];
  readonly picture: Size;
}

/** Leaves the device time for the preview; in milliseconds. */
const pause = 900;
/** Of the pictures to read, in turn. A reader that errs at one size is often right at another. */
const widths = [580, 460, 770, 390, 650] as const;
const shortest = 4;
const turns: readonly Turn[] = [0, 90, 270, 180];

/** Finds a chassis number in what the camera sees or in a photo. What the user types has the last word. */
export class ScannerCubit extends Cubit<ScannerState> {
  #recogniser: Promise<TextRecogniser> | null = null;
  #isTyped = false;
  readonly #seen = new Tally();

  constructor() {
    super({ number: '', words: [], picture: { width: 0, height: 0 } });
  }

  type(number: string): void {
    this.#isTyped = number !== '';
    this.emit(this.copy({ number }));
  }

  /** Reads what `look` sees, again and again until the page closes. */
  async watch(look: (width: number) => HTMLCanvasElement | null): Promise<void> {
    for (let round = 0; !this.isClosed; round++) {
      try {
        const picture = look(widths[round % widths.length] ?? widths[0]);
        if (picture) this.#show(picture, (await this.#read(picture)).flat());
      } catch {
        // There may be memory for the next picture.
      }
      await new Promise(resolve => setTimeout(resolve, pause));
    }
  }

  /** Reads a photo, whichever way up it is, and answers whether there is a number in it. Fails when it can't be drawn. */
  async readPhoto(file: File): Promise<boolean> {
    const photo = await drawPhoto(file);
    for (const turn of turns) {
      const number = await this.#findIn(cut(photo, { turn }));
      if (!number) continue;
      this.type(number);
      return true;
    }
    return false;
  }

  override close(): void {
    super.close();
    this.#recogniser?.then(
      recogniser => recogniser.close(),
      () => undefined,
    );
  }

  #show({ width, height }: Size, read: readonly RecognisedWord[]): void {
    const words = read.filter(({ box }) => {
      // Beyond the edge there may be more of it.
      return box.x > 0 && box.y > 0 && box.x + box.width < width && box.y + box.height < height;
    });
    const text = textOf(words);
    this.#seen.add(text);
    const number = this.#seen.best ?? (text.length < shortest ? this.state.number : text);
    this.emit({ number: this.#isTyped ? this.state.number : number, words, picture: { width, height } });
  }

  /** Looks at the whole picture first, then closely at each line that may be a chassis number. */
  async #findIn(picture: HTMLCanvasElement): Promise<string | null> {
    const seen = new Tally();
    for (const words of (await this.#read(picture, 'document')).flatMap(likelyNumbers)) {
      const part = placeOf(words);
      for (const width of widths) {
        seen.add(textOf((await this.#read(cut(picture, { part, scale: width / part.width }))).flat()));
      }
    }
    return seen.best;
  }

  async #read(...picture: Parameters<TextRecogniser['read']>): Promise<readonly (readonly RecognisedWord[])[]> {
    if (this.isClosed) return [];
    this.#recogniser ??= import('#platform/textRecognition.ts').then(load => load.createTextRecogniser());
    try {
      return await (await this.#recogniser).read(...picture);
    } catch {
      // The next picture starts it anew.
      this.#recogniser = null;
      return [];
    }
  }
}

/** A line, or some of its words, about as long as a chassis number. */
function likelyNumbers(line: readonly RecognisedWord[]): (readonly RecognisedWord[])[] {
  return [line, ...line.map(word => [word])].filter(words => isNearlyChassisNumber(textOf(words))).slice(0, 1);
}

/** With as much room around as readers like. */
function placeOf(words: readonly RecognisedWord[]): Box {
  const [left, top] = [Math.min(...words.map(({ box }) => box.x)), Math.min(...words.map(({ box }) => box.y))];
  const right = Math.max(...words.map(({ box }) => box.x + box.width));
  const bottom = Math.max(...words.map(({ box }) => box.y + box.height));
  const room = (bottom - top) / 2;
  return { x: left - room, y: top - room, width: right - left + 2 * room, height: bottom - top + 2 * room };
}

const textOf = (words: readonly RecognisedWord[]) => asChassisNumber(words.map(({ text }) => text).join(''));
