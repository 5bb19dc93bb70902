import { InterestsSection } from '#blocks/interests/InterestsSection.tsx';
import { showLogoutSheet } from '#blocks/logout/showLogoutSheet.tsx';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { InterestPickerEntryType, InterestType, RequestStatus } from '#data/models/enumerations.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { openNextScreen } from '#frame/user/enterApp.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import css from './AddInterestsPage.module.css';
import { InterestsEditBloc } from './InterestsEditBloc.ts';

export default page('/addInterest', {
  holders: () => ({ edit: get(InterestsEditBloc) }),
  start: ({ edit }) => load(edit),
  view: AddInterestsPage,
});

const load = (edit: InterestsEditBloc) => edit.add({ type: 'LoadInterests', user: get(UserDataCubit).state.user });

interface AddInterestsPageProps {
  edit: InterestsEditBloc;
  args: InterestPickerEntryType | undefined;
}

/** Asks a new user for his interests before he gets in, and one who comes from his profile again. */
function AddInterestsPage({ edit, args }: AddInterestsPageProps) {
  const { text } = useTexts();
  const close = useClosePage();
  const { interests, loadStatus, loadError, missing, saveStatus } = useHolder(edit);
  const isFromProfile = args === InterestPickerEntryType.manageProfile;
  const user = get(UserDataCubit);
  useHolderListener(edit, ({ savedProfile, saveError }) => {
    if (saveError !== null) showToastMessage(saveError);
    if (!savedProfile) return;
    user.setSignedInUser(user.state.loggedInID, savedProfile);
    if (isFromProfile) close();
    else openNextScreen(null);
  });
  const isLoaded = loadStatus === RequestStatus.completedWithSuccess;
  const fields = Object.values(InterestType).map(type => (
    <InterestsSection
      key={type}
      type={type}
      items={interests[type]}
      entryType={InterestPickerEntryType.login}
      isMissing={missing.includes(type)}
      onChanged={items => edit.add({ type: 'InterestsChosen', kind: type, items })}
    />
  ));
  return (
    <BrandScaffold
      title={text('addYourInterest')}
      showBackButton
      onBack={isFromProfile ? undefined : () => void showLogoutSheet()}
      isLoading={saveStatus === RequestStatus.requesting}
      scrollBody={
        <div className={css.form}>
          <p className={css.description}>{text('addInterestDescription')}</p>
          {isLoaded ? fields : <LoadStatusView status={loadStatus} message={loadError} onTryAgain={() => load(edit)} />}
        </div>
      }
      bottomPanel={
        <BottomActionPanel
          primaryText={text('add')}
          primaryDisabled={!isLoaded}
          onPrimary={() => edit.add({ type: 'SaveInterests', userId: user.state.loggedInID })}
        />
      }
    />
  );
}
