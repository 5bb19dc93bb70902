import { dequal } from 'dequal';
import { Cubit } from '#core/Cubit.ts';
import type { InterestItem } from '#data/models/interest.ts';
import { chosenOf } from './chosenInterests.ts';

export interface InterestPickerState {
  /** The real interests, with what the user chose before he preferred not to share them. */
  readonly interests: readonly InterestItem[];
  readonly prefersNotToShare: boolean;
}

/** The choice on the picker page. It counts once it is confirmed. */
export class InterestPickerCubit extends Cubit<InterestPickerState> {
  readonly #given: readonly InterestItem[];

  constructor(given: readonly InterestItem[]) {
    super({ interests: given.slice(1), prefersNotToShare: given[0]?.isSelected ?? false });
    this.#given = given;
  }

  toggleInterest(id: number): void {
    const toggle = (item: InterestItem) => (item.id === id ? { ...item, isSelected: !item.isSelected } : item);
    this.emit(this.copy({ interests: this.state.interests.map(toggle) }));
  }

  setPreferNotToShare(prefersNotToShare: boolean): void {
    this.emit(this.copy({ prefersNotToShare }));
  }

  /** All items as they are now. The first one stands for "prefer not to share". */
  get items(): InterestItem[] {
    const { interests, prefersNotToShare } = this.state;
    const shared = prefersNotToShare ? interests.map(item => ({ ...item, isSelected: false })) : interests;
    return [...this.#given.slice(0, 1).map(item => ({ ...item, isSelected: prefersNotToShare })), ...shared];
  }

  get isAnswered(): boolean {
    return chosenOf(this.items).length > 0;
  }

  get hasChanged(): boolean {
    return !dequal(this.items, this.#given);
  }
}
