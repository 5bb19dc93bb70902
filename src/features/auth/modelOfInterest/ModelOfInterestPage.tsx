/*
 * Offers the models of a family, or of all families, and treats a tap by the screenType in the
 * route arguments. After a login the choice goes through the bloc, which saves it, and isSaved
 * then opens the next screen. For the other types the model is handed to the caller's callback and
 * the page closes, with nothing saved here.
 */
import { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { ModelOfInterestScreenType } from '#data/models/enumerations.ts';
import type { VehicleModelDetails } from '#data/models/vehicleModel.ts';
import { get } from '#frame/locator.ts';
import type { ModelOfInterestParams } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { openNextScreen } from '#frame/user/enterApp.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { ModelList } from './ModelList.tsx';
import { ModelOfInterestBloc } from './ModelOfInterestBloc.ts';
import css from './ModelOfInterestPage.module.css';

export default page('/modelOfInterest', {
  holders: () => ({ interest: new ModelOfInterestBloc(get(MyVehiclesRepository)) }),
  start: ({ interest }, { familyId }) => interest.add({ type: 'LoadInterestModelsEvent', familyId }),
  view: ModelOfInterestPage,
});

interface ModelOfInterestPageProps {
  interest: ModelOfInterestBloc;
  args: ModelOfInterestParams;
}

/** Lets a form have its model, or a signed-in user without a vehicle the one whose home he wants to see. */
function ModelOfInterestPage({ interest, args }: ModelOfInterestPageProps) {
  const { text } = useTexts();
  const close = useClosePage();
  const { selectedModel, isSaving } = useHolder(interest);
  // The default title applies only when the caller gave none; an empty title would be kept.
  const { familyId, screenType, onModelSelected, title = text('modelOfInterest') } = args;
  // Only the post-login choice adds the event that can set isSaved, so the other types never leave
  // the page this way.
  useHolderListener(interest, ({ isSaved }) => isSaved && openNextScreen(null));

  const choose = (model: VehicleModelDetails) => {
    if (screenType === ModelOfInterestScreenType.postLogin) {
      interest.add({ type: 'SelectModelOfInterestEvent', model });
      return;
    }
    // The caller gets the model before the page closes. Without a callback the page just closes.
    onModelSelected?.(model);
    close();
  };
  // The selection type has no top bar, so the heading moves into the scrolled body. That heading
  // is fixed: a title given in the arguments isn't used for it.
  const isBare = screenType === ModelOfInterestScreenType.selection;
  return (
    <BrandScaffold
      title={title}
      showBackButton
      hideTopBar={isBare}
      isLoading={isSaving}
      scrollBody={
        <>
          {isBare && <h1 className={css.title}>{text('modelOfInterest')}</h1>}
          <ModelList interest={interest} familyId={familyId} selected={selectedModel} onTap={choose} />
        </>
      }
    />
  );
}
