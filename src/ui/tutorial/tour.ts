import { Cubit } from '#core/Cubit.ts';

/** Explains one place of the app. */
export interface CoachMark {
  /** What the place calls itself in `data-coach-mark`. */
  target: string;
  title: string;
  description: string;
  isRound?: boolean;
  /** Opens the page of the place, if it is not the one with which the tour begins. */
  open?: () => void;
}

type TourEnd = 'finished' | 'skipped' | 'interrupted';

/** The coach marks that lead the user through the app; none while no tour runs. */
class Tour extends Cubit<readonly CoachMark[]> {
  #answer: (end: TourEnd) => void = () => undefined;

  /** Explains what is there, in this order, and answers how the user left the tour. */
  show(marks: readonly CoachMark[]): Promise<TourEnd> {
    this.emit(marks.filter(({ target, open }) => open || findTarget(target)));
    return new Promise(resolve => {
      this.#answer = resolve;
    });
  }

  end(end: TourEnd): void {
    this.emit([]);
    this.#answer(end);
  }
}

export const tour = new Tour([]);

/** Several pages may have the same place, such as the user's picture; one of them is in sight. */
export const findTarget = (target: string): Element | undefined =>
  [...document.querySelectorAll(`[data-coach-mark="${target}"]`)].find(place =>
    place.checkVisibility({ checkVisibilityCSS: true }),
  );
