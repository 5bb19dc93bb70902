/*
 * Offers the advisors of a centre in a selection field and passes the choice to the
 * AppointmentCubit. List and selection are both read from the cubit, so the field holds no choice
 * of its own.
 */
import { advisorName } from '#blocks/appointments/appointmentTexts.ts';
import { useHolder } from '#core/useHolder.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { SelectionField } from '#ui/controls/fields/SelectionField.tsx';
import css from './AdvisorField.module.css';
import type { AppointmentCubit } from './AppointmentCubit.ts';

/** Who is to look after the vehicle. Only centres that take bookings online name their people. */
export function AdvisorField({ appointment }: { appointment: AppointmentCubit }) {
  const { text } = useTexts();
  const { advisors, advisor } = useHolder(appointment);
  if (!advisors.length) return null;
  // Each option carries its person, so that the callback gets the whole model back. An advisor
  // without an id is listed under his position.
  const options = advisors.map((person, index) => ({
    id: person.advisorId ?? index,
    title: advisorName(person),
    imageUrl: person.profileImage,
    person,
  }));
  return (
    <SelectionField
      label={text('preferredServiceAdvisor')}
      options={options}
      selected={options.find(({ person }) => person.advisorId === advisor?.advisorId)}
      showImages
      imagePlaceholder={<AdvisorPlaceholder />}
      onSelected={chosen => void appointment.chooseAdvisor(chosen?.person ?? null)}
    />
  );
}

/**
 * Stands in where an advisor has no picture.
 */
const AdvisorPlaceholder = () => (
  <span className={css.placeholder}>
    <Icon
      path="assets/images/icons/manage_profile/ic_manage_profile_placeholder.svg"
      size={24}
      color="var(--brand-dark)"
    />
  </span>
);
