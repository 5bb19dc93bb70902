import { Menu, MenuActionStatus } from '#data/models/enumerations.ts';
import type { MenuItemModel } from '#data/models/menu.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { RoutePath } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { openVehicleFollowUp } from './openVehicleFollowUp.ts';

/** Opens what a tapped entry of the home screen stands for. */
export function openMenuItem({ key, status }: MenuItemModel): void {
  const path = menuPaths[key];
  if (status === MenuActionStatus.disable) return;
  if (status === MenuActionStatus.restricted) openVehicleFollowUp(get(UserDataCubit).state.user.currentCar);
  else if (path) void get(NavigationService).pushRoute(path);
  else showToastMessage(text('comingSoonMessage'));
}

const menuPaths: Readonly<Partial<Record<Menu, RoutePath>>> = {
  [Menu.faq]: '/home/faqPage',
  [Menu.guides]: '/home/guides',
  [Menu.locator]: '/home/locator',
  [Menu.bookAService]: '/home/bookService',
  [Menu.clientCare]: '/help',
  [Menu.roadsideAssistance]: '/appAssist',
  [Menu.accessories]: '/home/productList',
  [Menu.exploreAccessories]: '/home/collectionCategory',
  [Menu.collection]: '/home/collectionCategory',
  [Menu.zovir]: '/home/featuredApp',
  [Menu.remote]: '/home/featuredApp',
  [Menu.virava]: '/home/featuredApp',
  [Menu.bookTestDrive]: '/home/bookTestDrive',
  [Menu.newStore]: '/home/newStoreLocator',
  [Menu.approvedStore]: '/home/approvedStoreLocator',
  [Menu.orderHistory]: '/home/orderHistory',
  [Menu.tradeIn]: '/home/tradeInRequest',
};
