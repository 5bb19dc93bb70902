/*
 * Keeps the services menu and its full-view flag in a persisted state, which a valibot-based
 * record describes and reads back. A received list passes through setMenuItems, which weighs it
 * against the order already in the state, so what reorderMenuItems did survives a refresh. Each
 * change emits a new state instead of altering the arrays of the old one.
 */
import type * as v from 'valibot';
import { Menu } from '#data/models/enumerations.ts';
import { flag, list, reader, record, withDefault } from '#data/models/json.ts';
import { type MenuItemModel, menuItemModel } from '#data/models/menu.ts';
import { PersistedCubit } from '#frame/storage/PersistedCubit.ts';
import { storageTokens } from '#frame/storage/tokens.ts';

const servicesMenuState = record('ServicesMenuState', {
  menuItems: list(menuItemModel),
  isMenuServicesFullView: withDefault(flag, false),
});
export type ServicesMenuState = v.InferOutput<typeof servicesMenuState>;

const initial: ServicesMenuState = { menuItems: [], isMenuServicesFullView: false };

/** The services menu in the order that the user gave it. */
export class ServicesMenuCubit extends PersistedCubit<ServicesMenuState> {
  constructor() {
    super({ token: storageTokens.servicesMenu, initial, read: reader(servicesMenuState) });
  }

  /** The same entries keep the user's order and take over their new contents; others replace the menu. */
  setMenuItems(received: readonly MenuItemModel[]): void {
    const kept = this.state.menuItems.flatMap(({ id }) => received.find(item => item.id === id) ?? []);
    // Both lengths count: with 1, 2, 3 in the state, receiving 1, 2 keeps two of two, and only the
    // second comparison shows that 3 is gone.
    const isSameMenu = kept.length === received.length && this.state.menuItems.length === received.length;
    this.emit(this.copy({ menuItems: isSameMenu ? kept : received }));
  }

  reorderMenuItems(from: number, to: number): void {
    const menuItems = [...this.state.menuItems];
    // The inner splice runs first, so "to" is a place in the list without the moved entry: 1, 2, 3
    // from 0 to 2 becomes 2, 3, 1.
    menuItems.splice(to, 0, ...menuItems.splice(from, 1));
    this.emit(this.copy({ menuItems }));
  }

  setServicesMenuFullView(isMenuServicesFullView: boolean): void {
    this.emit(this.copy({ isMenuServicesFullView }));
  }

  resetMenu = (): void => this.emit(initial);

  get clientCareMenuItem(): MenuItemModel | null {
    return this.state.menuItems.find(({ key }) => key === Menu.clientCare) ?? null;
  }
}
