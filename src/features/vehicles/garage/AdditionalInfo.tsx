/*
 * Lists what the user has entered about his vehicle, or invites him to enter something when
 * nothing is there yet. The invitation and the button beside each missing value all open the same
 * form with the vehicle as its argument. Values arrive here as finished texts, and an empty one is
 * what brings up the button.
 */
import type { UserVehicle } from '#data/models/vehicle.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { formatDay } from '#l10n/formatDay.ts';
import { listText } from '#l10n/listText.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './AdditionalInfo.module.css';

/** What the user has told of his vehicle, with a way to add what is missing. */
export function AdditionalInfo({ vehicle }: { vehicle: UserVehicle }) {
  // The hook's text is for the component; vehicleCategoryText below is a plain function and uses
  // the imported one.
  const { text, capital, upper } = useTexts();
  const edit = () => void get(NavigationService).pushRoute('/additionalCarInfo', vehicle);
  if (!hasAdditionalInfo(vehicle)) {
    return (
      <div className={css.invitation}>
        <p>{text('msgEnhanceAdditionalInfo')}</p>
        <PlainButton className={css.invite} onTap={edit}>
          {upper(text('labelEnhanceExperience'))}
        </PlainButton>
      </div>
    );
  }
  // The name is listed here but does not count in hasAdditionalInfo, so a vehicle with nothing but
  // a name still gets the invitation.
  const details = [
    { label: capital(text('vehicleName')), value: vehicle.name },
    { label: text('plateNumberFieldTitle'), value: vehicle.plate },
    { label: text('registrationExpirationDateFieldTitle'), value: formatDay(vehicle.registration_expire_at) },
    { label: text('insuranceExpirationDateFieldTitle'), value: formatDay(vehicle.insurance_expire_at) },
    { label: text('categoryType'), value: vehicleCategoryText(vehicle) },
  ];
  return (
    <dl className={css.details}>
      {details.map(({ label, value }) => (
        <div key={label} className={css.detail}>
          <dt>{label}</dt>
          <dd>{value ? <BidiText>{value}</BidiText> : <AddButton label={label} onTap={edit} />}</dd>
        </div>
      ))}
    </dl>
  );
}

/**
 * The label names the missing detail for screen readers, as several of these buttons may stand in
 * one list.
 */
function AddButton({ label, onTap }: { label: string; onTap: () => void }) {
  const { text } = useTexts();
  return (
    <PlainButton className={css.add} aria-label={`${text('add')}: ${label}`} onTap={onTap}>
      <Icon path="assets/images/ic_plus.svg" size={18} />
      <span className={css.addLabel}>{text('add')}</span>
    </PlainButton>
  );
}

const hasAdditionalInfo = (vehicle: UserVehicle): boolean =>
  Boolean(
    vehicle.plate ||
      vehicle.purchased_as ||
      vehicle.insurance_expire_at ||
      vehicle.registration_expire_at ||
      vehicle.customer_type,
  );

/** Such as "Owner, New Vehicle". */
function vehicleCategoryText({ customer_type, purchased_as }: UserVehicle): string {
  // The empty text makes the list offer its button instead of a category.
  if (!customer_type && !purchased_as) return '';
  // One known half is enough to get here, and the missing one falls to the second choice:
  // customer_type "owner" with no purchased_as gives the texts for owner and used.
  const isOwner = customer_type?.includes('owner');
  const isNew = purchased_as?.includes('new');
  return listText([
    text(isOwner ? 'customerTypeRadioOptionOwner' : 'customerTypeRadioOptionDriver'),
    text(isNew ? 'purchaseTypeNewCar' : 'purchaseTypeUsed'),
  ]);
}
