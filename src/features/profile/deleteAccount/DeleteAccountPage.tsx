/*
 * Shows the reasons for leaving as check boxes and hands the user's decision to the cubit, which
 * does the rest. Loading starts with the page, and until there are reasons to show, a status view
 * with a retry takes their place. The chosen reason lives in the cubit and the comment in the
 * page; they meet when the delete button is tapped. While the deletion runs, the scaffold shows
 * that it is busy.
 */
import { Fragment, useState } from 'react';
import { useHolder } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { textAboutApp } from '#frame/brandTexts.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { CheckBoxRow } from '#ui/controls/fields/CheckBoxRow.tsx';
import { CommentsBox } from '#ui/controls/fields/CommentsBox.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import css from './DeleteAccount.module.css';
import { DeleteAccountCubit } from './DeleteAccountCubit.ts';
import { DeleteAccountRepository } from './DeleteAccountRepository.ts';

export default page('/confirm_delete_account_page', {
  holders: () => ({
    deletion: new DeleteAccountCubit({
      deletion: new DeleteAccountRepository(get(ApiClient)),
      user: get(UserDataCubit),
      users: get(UserRepository),
      navigation: get(NavigationService),
      analytics: get(AnalyticsService),
    }),
  }),
  // The result isn't awaited; the page follows the load through the cubit's state.
  start: ({ deletion }) => void deletion.loadReasons(),
  view: DeleteAccountPage,
});

function DeleteAccountPage({ deletion }: { deletion: DeleteAccountCubit }) {
  const { text } = useTexts();
  const { reasons, chosen, loadStatus, loadError, isDeleting } = useHolder(deletion);
  // Kept here and not in the comments box, which goes away when another reason is chosen. On
  // return to a reason that takes a comment, the box starts again with this text.
  const [comment, setComment] = useState('');
  // A successful load of an empty list doesn't count: there would be nothing to choose, so the
  // status view stays and the button is disabled.
  const isLoaded = loadStatus === RequestStatus.completedWithSuccess && reasons.length > 0;
  // The comparison by identity holds because the cubit keeps the very object of this list that was
  // tapped. At most one box is checked, and only its reason can show a comments box.
  const choice = reasons.map(reason => (
    <Fragment key={reason.id}>
      <CheckBoxRow
        label={<BidiText>{reason.title}</BidiText>}
        isChecked={reason === chosen}
        onChanged={() => deletion.choose(reason)}
      />
      {reason === chosen && reason.comment && (
        <CommentsBox label={text('optionalHint')} initialText={comment} onChanged={setComment} />
      )}
    </Fragment>
  ));
  // The button works without a choice too, as the cubit then asks for one. A comment goes along
  // only if the chosen reason takes one: text typed under such a reason is sent as null once the
  // user has switched to a reason without comments.
  return (
    <BrandScaffold
      title={text('deleteAccount')}
      showBackButton
      isLoading={isDeleting}
      scrollBody={
        <RoundedBox padded className={css.card}>
          <Icon
            path="assets/images/icons/manage_profile/ic_delete_account.svg"
            color="var(--brand-dark)"
            className={css.icon}
          />
          <BidiText as="p">{textAboutApp('deleteAccountConfirmMessage')}</BidiText>
          <BidiText as="p">{text('deleteAccountListTitle')}</BidiText>
          {isLoaded ? (
            choice
          ) : (
            <LoadStatusView status={loadStatus} message={loadError} onTryAgain={() => void deletion.loadReasons()} />
          )}
        </RoundedBox>
      }
      bottomPanel={
        <BottomActionPanel
          primaryText={text('btnDelete')}
          primaryDisabled={!isLoaded}
          onPrimary={() => void deletion.deleteAccount(chosen?.comment ? comment : null)}
        />
      }
    />
  );
}
