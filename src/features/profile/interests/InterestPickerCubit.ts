import { dequal } from 'dequal';
import { Cubit } from '#core/Cubit.ts';
import type { InterestItem } from '#data/models/interest.ts';
import { chosenOf, withChosen } from './chosenInterests.ts';

export interface InterestPickerState {
  /** The real interests, with what the user chose before he preferred not to share them. */
  readonly interests: readonly InterestItem[];
  readonly prefersNotToShare: boolean;
}

/** Among the interests, this one stands for "prefer not to share". */
const notShared = 1;

/** The choice on the picker page. It counts once it is confirmed. */
export class InterestPickerCubit extends Cubit<InterestPickerState> {
  readonly #given: readonly InterestItem[];

  constructor(given: readonly InterestItem[]) {
    super({
      interests: given.filter(({ id }) => id !== notShared),
      prefersNotToShare: chosenOf(given).some(({ id }) => id === notShared),
    });
    this.#given = given;
  }

  toggleInterest(id: number): void {
    const toggle = (item: InterestItem) => (item.id === id ? { ...item, isSelected: !item.isSelected } : item);
    this.emit(this.copy({ interests: this.state.interests.map(toggle) }));
  }

  setPreferNotToShare(prefersNotToShare: boolean): void {
    this.emit(this.copy({ prefersNotToShare }));
  }

  /** All items as they are now. */
  get items(): InterestItem[] {
    const { interests, prefersNotToShare } = this.state;
    const refusal = this.#given.filter(({ id }) => id === notShared);
    return withChosen(this.#given, prefersNotToShare ? refusal : chosenOf(interests));
  }

  get isAnswered(): boolean {
    return chosenOf(this.items).length > 0;
  }

  get hasChanged(): boolean {
    return !dequal(this.items, this.#given);
  }
}
