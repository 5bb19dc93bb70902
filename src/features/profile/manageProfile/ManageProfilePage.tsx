/*
 * Puts one profile screen under two routes, one reached from the settings and one from home. Both
 * routes use the same holders factory and differ in the analytics event they send and in the
 * openedFromHome flag. What is shown comes from the user in UserDataCubit. The bloc supplies the
 * request status for the loading state and takes the event that uploads a new photo.
 */
import { choosePhoto } from '#blocks/photos/choosePhoto.ts';
import { useHolder } from '#core/useHolder.ts';
import { AttachmentType, InterestPickerEntryType, RequestStatus } from '#data/models/enumerations.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { hasInterests } from '#frame/user/enterApp.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { ManageProfileBloc } from './ManageProfileBloc.ts';
import css from './ManageProfilePage.module.css';
import { chooseMyInfoOption } from './myInfoOptions.ts';
import { ProfileEntries } from './ProfileEntries.tsx';
import { ProfilePhotoAvatar } from './ProfilePhotoAvatar.tsx';

/**
 * A factory and not a ready object, so the cubit and the repository are looked up when it is
 * called and not when this module loads.
 */
const holders = () => ({ profile: new ManageProfileBloc(get(UserDataCubit), get(UserRepository)) });

export default page('/settings/manage_profile', {
  holders,
  start: () => get(AnalyticsService).executeEvent('manageProfileScreenViewed'),
  view: props => <ManageProfilePage {...props} openedFromHome={false} />,
});

/**
 * A named export, because the default one is taken by the settings route. The route table repacks
 * it as a default before it hands it on.
 */
export const manageProfileHomePage = page('/manage_profile_home', {
  holders,
  start: () => get(AnalyticsService).executeEvent('homeManageProfileScreenViewed'),
  view: props => <ManageProfilePage {...props} openedFromHome />,
});

interface ManageProfilePageProps {
  profile: ManageProfileBloc;
  openedFromHome: boolean;
}

/** Shows the user what the app knows of him, and leads to all that he can change. */
function ManageProfilePage({ profile, openedFromHome }: ManageProfilePageProps) {
  const { text } = useTexts();
  // The selector narrows the cubit's state to the user, whose fields the card, the avatar and the
  // options menu all read.
  const user = useHolder(get(UserDataCubit), state => state.user);
  const { status } = useHolder(profile);
  // If choosePhoto gives nothing back, no event is sent and the present picture stays.
  const replacePhoto = async () => {
    const photo = await choosePhoto({ kind: AttachmentType.user });
    if (photo) profile.add({ type: 'UploadProfilePhotoEvent', photo: photo.file });
  };
  const more = (
    <div className={css.more}>
      <IconButton
        icon="assets/images/icons/dashboard/menu_more.svg"
        label={text('moreOptions')}
        onTap={() => void chooseMyInfoOption(user)}
      />
    </div>
  );
  // Exactly one of the close and back buttons is asked for, since both hang on the same flag. The
  // trim in the card's title drops the joining space when a name is empty: "Sara" and "" give
  // "Sara". The action to add interests disappears once hasInterests says the user has some.
  return (
    <BrandScaffold
      title={text('manageProfile')}
      showCloseButton={openedFromHome}
      showBackButton={!openedFromHome}
      isLoading={status === RequestStatus.requesting}
      scrollBody={
        <div className="column24">
          <ProfilePhotoAvatar imageUrl={user.profile_image_url} onCameraTap={() => void replacePhoto()} />
          <TitledCard
            title={`${user.first_name} ${user.last_name}`.trim()}
            trailing={more}
            action={hasInterests(user) ? undefined : text('addInterest')}
            onAction={() =>
              void get(NavigationService).pushRoute('/addInterest', InterestPickerEntryType.manageProfile)
            }
          >
            <div className="column16">
              <ProfileEntries user={user} />
            </div>
          </TitledCard>
        </div>
      }
    />
  );
}
