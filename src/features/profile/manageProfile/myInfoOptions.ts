/*
 * Decides which of his details a user may change, offers these in a bottom sheet and acts on the
 * choice. The list of options comes from a pure function, which can be tested without the sheet.
 * Labels, icons and pages are tables keyed by option, and deletion is handled apart since it opens
 * a notice and not a page.
 */
import { AuthType, MyInfoMoreOption } from '#data/models/enumerations.ts';
import type { UserProfile } from '#data/models/user.ts';
import { showDeleteAccountNotice } from '#features/profile/deleteAccount/showDeleteAccountNotice.tsx';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { type TextKey, text } from '#l10n/texts.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { showSelectionBottomSheet } from '#ui/dialogs/SelectionBottomSheet.tsx';

/** What the user may change, which depends on how he signs in. */
export function myInfoOptions(user: UserProfile): MyInfoMoreOption[] {
  // A user without a type counts as one who signs in with a password.
  const hasPassword = !user.type || user.type === AuthType.email;
  // The Record type makes the compiler demand a decision for every option, also for one added
  // later. For type 'google' with email_editable false, email and password are both false, which
  // leaves personalDetail, phoneNumber and deleteAccount.
  const isOffered: Record<MyInfoMoreOption, boolean> = {
    personalDetail: true,
    // No provider tells it: he has typed it himself, and may have mistyped it.
    phoneNumber: true,
    email: hasPassword || user.email_editable,
    password: hasPassword,
    deleteAccount: true,
  };
  // The order of the enumeration is the order in the sheet.
  return Object.values(MyInfoMoreOption).filter(option => isOffered[option]);
}

const labels: Record<MyInfoMoreOption, TextKey> = {
  personalDetail: 'personalDetails',
  phoneNumber: 'changePhoneNumber',
  email: 'changeEmail',
  password: 'changePassword',
  deleteAccount: 'deleteAccount',
};

const icons: Record<MyInfoMoreOption, AssetPath> = {
  personalDetail: 'assets/images/icon_edit.svg',
  phoneNumber: 'assets/images/ic_call_new.svg',
  email: 'assets/images/icons/more_options/ic_mail_new.svg',
  password: 'assets/images/icons/manage_profile/ic_change_pass.svg',
  deleteAccount: 'assets/images/icons/manage_profile/ic_delete_account.svg',
};

const pages = {
  personalDetail: '/personalDetail',
  phoneNumber: '/changePhoneNumber',
  email: '/changeEmail',
  password: '/changePassword',
} as const;

/** Lets the user choose what he wants to change, and leads him there. */
export async function chooseMyInfoOption(user: UserProfile): Promise<void> {
  const options = myInfoOptions(user);
  const chosen = await showSelectionBottomSheet({
    title: text('myInfoMoreOption'),
    options,
    labelOf: option => text(labels[option]),
    iconOf: option => icons[option],
  });
  // Deletion must be ruled out first, because pages has no entry for it and the lookup would not
  // compile. When nothing was chosen, neither branch runs.
  if (chosen === MyInfoMoreOption.deleteAccount) await showDeleteAccountNotice();
  else if (chosen) await get(NavigationService).pushRoute(pages[chosen]);
}
