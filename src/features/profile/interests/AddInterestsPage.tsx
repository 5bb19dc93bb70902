/*
 * Lets the user choose interests and save them, in one of two roles set by the route argument.
 * Coming from the profile, he returns there after saving. Otherwise the page stands between
 * sign-in and home: it goes on after saving, or by itself when there is no point in asking.
 * Loading and saving run in the bloc, whose state changes drive both the view and the way out.
 */
import { showLogoutSheet } from '#blocks/logout/showLogoutSheet.tsx';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { InterestPickerEntryType, RequestStatus } from '#data/models/enumerations.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { hasInterests, openHome } from '#frame/user/enterApp.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import css from './AddInterestsPage.module.css';
import { InterestFields, loadInterests } from './InterestFields.tsx';
import { type InterestsEditBloc, type InterestsEditState, newInterestsEdit } from './InterestsEditBloc.ts';

export default page('/addInterest', {
  holders: () => ({ edit: newInterestsEdit() }),
  // Starts with the user's present interests, and so does a retry after a failed load.
  start: ({ edit }) => loadInterests(edit),
  view: AddInterestsPage,
});

interface AddInterestsPageProps {
  edit: InterestsEditBloc;
  /**
   * Undefined is treated like any value other than manageProfile: the page then leads to home.
   */
  args: InterestPickerEntryType | undefined;
}

/** Asks a new user for his interests before he gets in, and one who comes from his profile again. */
function AddInterestsPage({ edit, args }: AddInterestsPageProps) {
  const { text } = useTexts();
  const close = useClosePage();
  const { loadStatus, saveStatus } = useHolder(edit);
  const isFromProfile = args === InterestPickerEntryType.manageProfile;
  // Leaving is a reaction to the bloc's state, not to the tap, so a save that fails keeps the page
  // open. The profile role returns before the second check, so lists that are empty or failed to
  // load don't close the page there.
  useHolderListener(edit, state => {
    if (isFromProfile) return state.isSaved && close();
    if (state.isSaved || isPointless(state)) openHome();
  });
  return (
    <BrandScaffold
      title={text('addYourInterest')}
      showBackButton
      onBack={isFromProfile ? undefined : () => void showLogoutSheet()}
      isLoading={saveStatus === RequestStatus.requesting}
      scrollBody={
        <div className="column16">
          <p className={css.description}>{text('addInterestDescription')}</p>
          <InterestFields edit={edit} entryType={InterestPickerEntryType.login} />
        </div>
      }
      bottomPanel={
        <BottomActionPanel
          primaryText={text('add')}
          primaryDisabled={loadStatus !== RequestStatus.completedWithSuccess}
          onPrimary={() => edit.add({ type: 'SaveInterests' })}
        />
      }
    />
  );
}

/** Only now is it known whether there is anything to choose from. Lists that can't be had are asked for at the next start. */
function isPointless({ loadStatus, interests }: InterestsEditState): boolean {
  // A failed load gives true and lets the user in. While the load hasn't started or is running,
  // the answer is false and the page waits.
  if (loadStatus !== RequestStatus.completedWithSuccess) return loadStatus === RequestStatus.completedWithFailure;
  // One empty list is enough, provided the user has interests already: with five general items, no
  // driving ones and interests on record, home opens. Without any on record he stays and chooses.
  return Object.values(interests).some(items => !items.length) && hasInterests(get(UserDataCubit).state.user);
}
