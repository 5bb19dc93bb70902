/*
 * Shows one kind of interests beside a switch for not sharing them, and works on a choice that
 * counts only when confirmed. Taps change the cubit, and the page redraws from its state.
 * Confirming hands the full list back to the opener through navigation; cancelling goes back
 * without a result, after a question if something would be lost.
 */
import { useHolder } from '#core/useHolder.ts';
import { type InterestPickerEntryType, InterestType } from '#data/models/enumerations.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { FireBaseEventName } from '#frame/analytics/events.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { InterestPickerArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { SwitchedOptions } from '#ui/controls/fields/SwitchedOptions.tsx';
import { showConfirmationDialog, showOkDialog } from '#ui/dialogs/AppDialogs.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { InterestPickerCubit } from './InterestPickerCubit.ts';
import css from './InterestPickerPage.module.css';
import { interestTexts } from './interestTexts.ts';

export default page<'/interestPicker', { picker: InterestPickerCubit }>('/interestPicker', {
  holders: ({ items }) => ({ picker: new InterestPickerCubit(items) }),
  // The table is declared further down, which works because this runs when the page starts, after
  // the whole module has been evaluated.
  start: (_, { type, entryType }) => get(AnalyticsService).executeEvent(viewEvents[type][entryType]),
  view: InterestPickerPage,
});

/**
 * Both records are keyed by the full enumerations, so a new kind or entry point doesn't compile
 * until it has its event. For example, general and login give
 * 'registrationUpdateGeneralInfoScreenViewed'.
 */
const viewEvents: Readonly<Record<InterestType, Record<InterestPickerEntryType, FireBaseEventName>>> = {
  [InterestType.general]: {
    login: 'registrationUpdateGeneralInfoScreenViewed',
    manageProfile: 'editPersonalDetailsUpdateGeneralInfoScreenViewed',
    personalDetails: 'loginUpdateGeneralInfoScreenViewed',
  },
  [InterestType.drivingExperience]: {
    login: 'registrationUpdateDrivingInfoScreenViewed',
    manageProfile: 'editPersonalDetailsUpdateDrivingInfoScreenViewed',
    personalDetails: 'loginUpdateDrivingInfoScreenViewed',
  },
};

/** Lets the user choose his interests of one kind, or say that he won't share them. */
function InterestPickerPage({ picker, args: { type } }: { picker: InterestPickerCubit; args: InterestPickerArgs }) {
  // Shadows the imported function of that name, which confirm and cancel use since a hook can't be
  // called outside of rendering.
  const { text } = useTexts();
  const { interests, prefersNotToShare } = useHolder(picker);
  // While the switch is on, the options are shown as not selected although the cubit still
  // remembers them. With 2 and 3 chosen, switching on clears both from view, and switching off
  // brings both back.
  return (
    <BrandScaffold
      title={text(interestTexts[type].title)}
      scrollBody={
        <>
          <p className={`text8 ${css.note}`}>{text('sub_title_interest_list')}</p>
          <SwitchedOptions
            switchLabel={text('preferNotToShare')}
            isOn={prefersNotToShare}
            onSwitched={isOn => picker.setPreferNotToShare(isOn)}
            options={interests.map(({ id, name, isSelected }) => ({
              id,
              label: name,
              isSelected: isSelected && !prefersNotToShare,
            }))}
            onTap={id => picker.toggleInterest(id)}
          />
        </>
      }
      bottomPanel={
        <BottomActionPanel
          secondaryText={text('cancel')}
          onSecondary={() => void cancel(picker)}
          primaryText={text('confirm')}
          onPrimary={() => confirm(picker, type)}
        />
      }
    />
  );
}

function confirm(picker: InterestPickerCubit, type: InterestType): void {
  // Not sharing counts as an answer, so only a list with nothing chosen and the switch off is held
  // back, with a text that fits the kind.
  if (picker.isAnswered) get(NavigationService).popIfPossible(picker.items);
  else void showOkDialog(text(interestTexts[type].noneChosen));
}

async function cancel(picker: InterestPickerCubit): Promise<void> {
  const question = { message: text('interestLoseChangesWarning'), proceedText: text('yes'), cancelText: text('no') };
  // Without changes the question is skipped and the page closes at once. Otherwise only a yes
  // closes it; a no leaves the choice as it is. Going back without a value keeps the changed items
  // from the opener.
  if (!picker.hasChanged || (await showConfirmationDialog(question))) get(NavigationService).popIfPossible();
}
