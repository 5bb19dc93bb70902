/*
 * Shows the coverage levels from the warranty state as a choice and reports a pick back as an
 * event, so the field holds no state itself. Once a level is chosen, a button may appear below it
 * that leads to more about that level: a web page, a page of the app, or a toast when there is
 * neither.
 */
import { openWebPage } from '#blocks/webPage/openWebPage.ts';
import { useHolder } from '#core/useHolder.ts';
import type { CoverageLevel } from '#data/models/extendedWarranty.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { SelectionField } from '#ui/controls/fields/SelectionField.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import css from './CoverageLevelField.module.css';
import type { ExtendedWarrantyRequestCubit } from './ExtendedWarrantyRequestCubit.ts';

/** How much the longer warranty covers, with a way to read more about it. */
export function CoverageLevelField({ warranty }: { warranty: ExtendedWarrantyRequestCubit }) {
  const { text } = useTexts();
  const { options, coverageLevel, vehicle, faults } = useHolder(warranty);
  // A level without an id gets its negated position, so the third becomes -2 and two such levels
  // keep different ids. The level itself travels along because the event carries it whole and the
  // selection below is matched by object identity.
  const levels = (options.coverage_levels ?? []).map((level, index) => ({
    id: level.id ?? -index,
    title: level.name ?? '',
    imageUrl: level.image,
    level,
  }));
  return (
    <div>
      <SelectionField
        label={text('coverageLevelTitle')}
        options={levels}
        selected={levels.find(({ level }) => level === coverageLevel)}
        requiredMessage={text('emptyCoverageLevelErrorMessage')}
        showImages={levels.some(({ imageUrl }) => imageUrl)}
        errorText={faults.coverage && text(faults.coverage)}
        onSelected={chosen => chosen && warranty.add({ type: 'WarrantyCoverageChosen', level: chosen.level })}
      />
      {coverageLevel && (coverageLevel.link !== null || coverageLevel.content_id !== null) && (
        <PlainButton className={css.more} onTap={() => openMore(coverageLevel, vehicle)}>
          {text('learnMore')}
        </PlainButton>
      )}
    </div>
  );
}

/**
 * A link wins over a content id. The button shows for a link that is merely not null, so an empty
 * one gets here too and falls through to the content id or the toast.
 */
function openMore({ link, content_id, name }: CoverageLevel, vehicle: UserVehicle): void {
  const navigation = get(NavigationService);
  if (link) {
    const title = text('labelExtendedWarranty');
    openWebPage('/extendWarranty', { title, url: link, showBackArrow: false, showCloseIcon: true });
  } else if (content_id !== null) {
    const args = { title: name ?? '', contentId: content_id, vehicle };
    void navigation.pushRoute('/web_content_coverage_level_page', args);
  } else {
    showToastMessage(text('noContentAvailable'));
  }
}
