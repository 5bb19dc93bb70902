/*
 * Ties each list of options to its icons by position alone: the icon at an index belongs to the
 * option at that index, so adding, removing or moving an option means doing the same here. `as
 * const` keeps each list a read-only tuple of exact paths, while `satisfies` has the compiler
 * check every one of them against `AssetPath`.
 */
import type { AssetPath } from './assetUrl.ts';

const call = 'assets/images/ic_call_new.svg';
/**
 * Its place differs from list to list: index 0 in `notificationFilter`, 1 in `contact` and
 * `dealerEntry`, 2 in `personalInfo`.
 */
const mail = 'assets/images/icons/more_options/ic_mail_new.svg';
const pin = 'assets/images/icons/shared/ic_location.svg';
const language = 'assets/images/menu_language.svg';
const gallery = 'assets/images/icons/more_options/ic_gallery_new.svg';
const camera = 'assets/images/icons/manage_profile/ic_camera_new.svg';
/**
 * Shared by `notificationFilter` and `booking`, at index 1 in both, so a new path here changes
 * both lists.
 */
const trash = 'assets/images/icons/manage_profile/ic_delete.svg';
const edit = 'assets/images/icon_edit.svg';

/** The icons of the app's lists of options, in the order in which each list names its options. */
export const optionIcons = {
  imageSource: [gallery, camera, 'assets/images/ic_plus.svg'],
  contact: [call, mail, pin, 'assets/images/icons/shared/ic_whatsApp.svg'],
  notificationFilter: [mail, trash],
  settingsMenu: [
    pin,
    language,
    'assets/images/icons/manage_profile/ic_manage_profile_placeholder.svg',
    'assets/images/menu_address_book.svg',
    'assets/images/menu_about.svg',
    'assets/images/menu_terms.svg',
    'assets/images/menu_privacy.svg',
    'assets/images/ic_play.svg',
  ],
  dealerEntry: [
    call,
    mail,
    language,
    'assets/images/icons/more_options/ic_navigate_new.svg',
    'assets/images/icons/ic_number_services.svg',
  ],
  navigationApp: [
    'assets/images/icons/more_options/ic_google_map.png',
    'assets/images/icons/more_options/waze_map.png',
    'assets/images/icons/more_options/here_map.png',
    'assets/images/icons/more_options/ios_map.png',
  ],
  personalInfo: [
    edit,
    call,
    mail,
    'assets/images/icons/manage_profile/ic_change_pass.svg',
    'assets/images/icons/manage_profile/ic_delete_account.svg',
  ],
  booking: [edit, trash, 'assets/images/ic_share_external.svg', 'assets/images/date_picker_icon.svg'],
} as const satisfies Record<string, readonly AssetPath[]>;
