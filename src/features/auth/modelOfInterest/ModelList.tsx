/*
 * Shows the models held by the bloc as a list or a grid, or the state of their loading. It keeps
 * no selection of its own: a tap goes to onTap, and the mark follows the selected model given from
 * outside.
 */
import { useHolder } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { VehicleModelDetails } from '#data/models/vehicleModel.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { EmptyStateView } from '#ui/controls/EmptyStateView.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { VehicleHeroImage } from '#ui/controls/pictures/VehicleHeroImage.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import css from './ModelList.module.css';
import type { ModelOfInterestBloc } from './ModelOfInterestBloc.ts';

interface ModelListProps {
  interest: ModelOfInterestBloc;
  /** The family whose models are loaded again after a failure. */
  familyId: number | undefined;
  selected: VehicleModelDetails | null;
  onTap: (model: VehicleModelDetails) => void;
}

/** The models to choose from, each with its picture. */
export function ModelList({ interest, familyId, selected, onTap }: ModelListProps) {
  const { text, upper } = useTexts();
  const { isCompactLayout } = useLayout();
  const { models, loadStatus, loadError } = useHolder(interest);
  // Tested before the number of models, because models is empty until a load succeeds. The other
  // way round, the page would claim that there is no content while it is still loading.
  if (loadStatus !== RequestStatus.completedWithSuccess) {
    // The bloc doesn't remember the family, so a retry has to name it again.
    const load = () => interest.add({ type: 'LoadInterestModelsEvent', familyId });
    return <LoadStatusView status={loadStatus} message={loadError} onTryAgain={load} />;
  }
  if (!models.length) return <EmptyStateView message={text('noContentAvailable')} />;
  // The selected model is found by its id, so the mark holds even if the models were loaded anew
  // as other objects. A model without a name gets an empty line, and one without images passes no
  // url.
  return (
    <ItemList layout={isCompactLayout ? 'list' : 'grid'}>
      {models.map(model => (
        <RoundedBox
          key={model.id}
          clip
          className={css.model}
          isSelected={model.id === selected?.id}
          onTap={() => onTap(model)}
        >
          <VehicleHeroImage url={model.images?.android_tablet} className={css.picture} />
          <BidiText className={css.name}>{upper(model.name ?? '')}</BidiText>
        </RoundedBox>
      ))}
    </ItemList>
  );
}
