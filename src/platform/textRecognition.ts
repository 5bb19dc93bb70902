import language from '@tesseract.js-data/eng/4.0.0_best_int/eng.traineddata.gz?url';
import { createWorker, OEM, PSM, type Word } from 'tesseract.js';
import worker from 'tesseract.js/dist/worker.min.js?url';
import core from 'tesseract.js-core/tesseract-core-simd-lstm.wasm.js?url';
import type { Box } from '#core/geometry.ts';

export interface RecognisedWord {
  readonly text: string;
  /** In the picture's own pixels. */
  readonly box: Box;
}

export interface TextRecogniser {
  /** The lines of a picture, word by word. Those of a whole document lie apart, among other things. */
  read(picture: HTMLCanvasElement, of?: 'text' | 'document'): Promise<readonly (readonly RecognisedWord[])[]>;
  close(): void;
}

/**
 * Reads the capital letters and digits of technical codes, which leave out I and O because they look like 1 and 0.
 * Everything it needs comes with the app and is large: load this file on demand.
 */
export async function createTextRecogniser(): Promise<TextRecogniser> {
  const recogniser = await createWorker('eng', OEM.LSTM_ONLY, {
    // It appends a file name of its own, which the fragment keeps from the server.
    langPath: `${language}#`,
    workerPath: worker,
    corePath: core,
    workerBlobURL: false,
    cacheMethod: 'none',
  });
  await recogniser.setParameters({
    tessedit_char_whitelist: 'ABCDEFGHJKLMNPQRSTUVWXYZ0123456789',
  });
  let lastReading: Promise<unknown> = Promise.resolve();
  return {
    read: async (picture, of = 'text') => {
      const reading = recogniser.recognize(picture, layouts[of], { text: false, blocks: true });
      lastReading = reading.catch(() => undefined);
      const { data } = await reading;
      const lines = (data.blocks ?? []).flatMap(({ paragraphs }) => paragraphs).flatMap(({ lines }) => lines);
      return lines.map(({ words }) => words.map(toWord));
    },
    // It fails where nobody can catch it when it is ended while it prepares a picture.
    close: () => void lastReading.then(() => recogniser.terminate()),
  };
}

/** The library takes parameters for a single reading too, but its types don't say so. */
const layouts: Readonly<Record<'text' | 'document', object>> = {
  text: { tessedit_pageseg_mode: PSM.SINGLE_BLOCK },
  document: { tessedit_pageseg_mode: PSM.AUTO },
};

const toWord = ({ text, bbox: { x0, y0, x1, y1 } }: Word): RecognisedWord => ({
  text,
  box: { x: x0, y: y0, width: x1 - x0, height: y1 - y0 },
});
