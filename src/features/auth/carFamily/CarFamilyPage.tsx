/*
 * Shows the families of models as cards and hands a tapped one to `chooseFamily`. The page's cubit
 * is loaded at the start, and the view follows its content, status and message. The `origin` in
 * the route's arguments says what the choice is for: it decides the title, the analytics events
 * and, in `chooseFamily`, where the user goes next.
 */
import { useHolder } from '#core/useHolder.ts';
import type { CarFamilyModel } from '#data/models/carFamily.ts';
import { CarFamilyScreenType } from '#data/models/enumerations.ts';
import { AuthRepository } from '#features/auth/AuthRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { RouteArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import type { TextKey } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { isAssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { CarFamilyCubit } from './CarFamilyCubit.ts';
import css from './CarFamilyPage.module.css';
import { chooseFamily } from './chooseFamily.ts';

/**
 * The cubit made in `holders` is the one that `start` loads and the view listens to.
 */
export default page('/carFamily', {
  holders: () => ({ carFamilies: new CarFamilyCubit(get(AuthRepository)) }),
  start: ({ carFamilies }, { origin }) => {
    // Only registration has an event of its own; the home page and both stock locators share the
    // other one.
    const isNewUser = origin === CarFamilyScreenType.registration;
    get(AnalyticsService).executeEvent(isNewUser ? 'registrationCarFamilyScreenViewed' : 'homeCarFamilyScreenViewed');
    // Nothing waits for the load: its outcome reaches the view through the cubit.
    void carFamilies.load();
  },
  view: CarFamilyPage,
});

interface CarFamilyPageProps {
  carFamilies: CarFamilyCubit;
  args: RouteArgs['/carFamily'];
}

/** Lets the user choose a family of models. */
function CarFamilyPage({ carFamilies, args: { origin } }: CarFamilyPageProps) {
  const { text } = useTexts();
  // An empty list is treated like a missing one: in both cases `LoadStatusView` takes the place of
  // the cards, with a way to try again. Once there are families they are shown, whatever the
  // status says.
  const { content: families, status, message } = useHolder(carFamilies);
  return (
    <BrandScaffold
      title={text(titles[origin])}
      showBackButton
      onBack={() => goBack(origin)}
      scrollBody={
        families?.length ? (
          <ItemList>
            {families.map(family => (
              <FamilyCard key={family.id} family={family} onTap={() => chooseFamily(origin, family)} />
            ))}
          </ItemList>
        ) : (
          <LoadStatusView status={status} message={message} onTryAgain={carFamilies.load} />
        )
      }
    />
  );
}

/** What the family is chosen for. */
const titles: Readonly<Record<CarFamilyScreenType, TextKey>> = {
  [CarFamilyScreenType.registration]: 'modelOfInterest',
  [CarFamilyScreenType.home]: 'modelOfInterest',
  [CarFamilyScreenType.newStockLocator]: 'titleNewVehicles',
  [CarFamilyScreenType.approvedStockLocator]: 'titleApprovedVehicles',
};

function FamilyCard({ family: { name, key, image }, onTap }: { family: CarFamilyModel; onTap: () => void }) {
  // Logos are found by a naming rule: the key `Grand Tour` gives
  // `assets/images/grandtour-logo-text.svg`. Without a key the name starts with `undefined`.
  // `isAssetPath` then decides between the logo and the written name, so a new family can be shown
  // before it has a logo, and a new logo file has to follow the rule.
  const logo = `assets/images/${key?.toLowerCase().replaceAll(' ', '')}-logo-text.svg`;
  return (
    <RoundedBox clip className={css.family} onTap={onTap}>
      <NetworkSvgImage url={image} fit="cover" className={css.picture} />
      {isAssetPath(logo) ? (
        <Icon path={logo} label={name} className={css.logo} />
      ) : (
        <BidiText className={css.name}>{name}</BidiText>
      )}
    </RoundedBox>
  );
}

function goBack(origin: CarFamilyScreenType): void {
  const isNewUser = origin === CarFamilyScreenType.registration;
  // Sent before the page is popped, so the event doesn't depend on whether there is a page to go
  // back to.
  get(AnalyticsService).executeEvent(isNewUser ? 'carFamilyPreLoginViewed' : 'homeCarFamilyScreenViewed');
  get(NavigationService).popIfPossible();
}
