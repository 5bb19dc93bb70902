/*
 * Draws the icon of a menu entry, with a bundled picture as placeholder for the one from the
 * network. The bundled one is looked up by the entry's key in a table that covers every kind, so
 * the placeholder is there whatever the backend sends. Both pictures get the same class, so that
 * they take the same styles.
 */
import { Menu } from '#data/models/enumerations.ts';
import type { MenuItemModel } from '#data/models/menu.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import css from './MenuIconView.module.css';

/** The icon that the backend sends, else the app's own for this kind of entry. */
export function MenuIconView({ item }: { item: MenuItemModel }) {
  // The table is declared further down, which works because it is read only when the component
  // renders, after the module has loaded.
  const own = <Icon path={menuFallbackIconAsset[item.key]} className={css.icon} />;
  return <NetworkSvgImage url={item.icon} fit="contain" color="currentColor" className={css.icon} placeholder={own} />;
}

/**
 * Shared by the kinds that have no picture of their own here, the unknown one included.
 */
const house = 'assets/images/icons/dashboard/menu_home.svg';

/**
 * Typed by Menu, so a kind added to the enumeration does not compile until it has a picture.
 */
const menuFallbackIconAsset: Readonly<Record<Menu, AssetPath>> = {
  [Menu.home]: house,
  [Menu.newsAndOffers]: 'assets/images/menu_news.svg',
  [Menu.faq]: 'assets/images/icons/menu/ic_faq.svg',
  [Menu.guides]: house,
  [Menu.locator]: 'assets/images/icons/shared/ic_location.svg',
  [Menu.bookAService]: 'assets/images/icons/ic_number_services.svg',
  [Menu.clientCare]: 'assets/images/icons/dashboard/menu_client_care.svg',
  [Menu.roadsideAssistance]: 'assets/images/icons/help/ic_rsa_section.svg',
  [Menu.accessories]: 'assets/images/menu_accessories.svg',
  [Menu.exploreAccessories]: 'assets/images/menu_accessories.svg',
  [Menu.collection]: 'assets/images/my_info_driving.svg',
  [Menu.zovir]: house,
  [Menu.remote]: house,
  [Menu.virava]: house,
  [Menu.bookTestDrive]: 'assets/images/my_info_driving.svg',
  [Menu.newStore]: 'assets/images/orderHistory.svg',
  [Menu.approvedStore]: house,
  [Menu.orderHistory]: 'assets/images/orderHistory.svg',
  [Menu.tradeIn]: house,
  [Menu.unknown]: house,
};
