/*
 * Draws the part of the interests form that its pages share, from the load to the choice. Until
 * the lists are there it shows the state of the load with a retry; then each kind gets a section
 * that reports its changed items to the bloc as an event.
 */
import { useHolder } from '#core/useHolder.ts';
import { type InterestPickerEntryType, InterestType, RequestStatus } from '#data/models/enumerations.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import type { InterestsEditBloc } from './InterestsEditBloc.ts';
import { InterestsSection } from './InterestsSection.tsx';

/** What the user has chosen before stays chosen. */
export const loadInterests = (edit: InterestsEditBloc): void =>
  edit.add({ type: 'LoadInterests', user: get(UserDataCubit).state.user });

/** The fields of a form for the user's interests of both kinds. */
export function InterestFields({ edit, entryType }: { edit: InterestsEditBloc; entryType: InterestPickerEntryType }) {
  const { interests, loadStatus, loadError, missing } = useHolder(edit);
  if (loadStatus !== RequestStatus.completedWithSuccess) {
    return <LoadStatusView status={loadStatus} message={loadError} onTryAgain={() => loadInterests(edit)} />;
  }
  // A kind without items gets no section, as there would be nothing to pick. If both lists are
  // empty, nothing is drawn at all.
  const kinds = Object.values(InterestType).filter(type => interests[type].length);
  return kinds.map(type => (
    <InterestsSection
      key={type}
      type={type}
      items={interests[type]}
      entryType={entryType}
      isMissing={missing.includes(type)}
      onChanged={items => edit.add({ type: 'InterestsChosen', kind: type, items })}
    />
  ));
}
