/*
 * Draws a banner for a vehicle whose verification isn't finished, or for a user without any. The
 * status picks an entry of banners, which supplies title, icon, colour and mostly a fixed
 * description; where that is missing, cardWantedText words one from the days that remain. A tap
 * goes to openVerificationStep, which decides between a page and a question to the user.
 */
import type { CSSProperties } from 'react';
import { VehicleStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { countedDays } from '#l10n/countedDays.ts';
import { type TextKey, text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { openVerificationStep } from './openVerificationStep.ts';
import css from './VehicleStatusBanner.module.css';

interface VehicleStatusBannerProps {
  /** None for somebody who has no vehicle. */
  vehicle: UserVehicle | null;
  /** Hears of the tap that leads on. */
  onTapped?: () => void;
}

/** Tells how far the verification of a vehicle is, and leads to its next step. A verified one needs no banner. */
export function VehicleStatusBanner({ vehicle, onTapped }: VehicleStatusBannerProps) {
  const { text } = useTexts();
  // No vehicle is treated like the demo status, which gives the invitation to add one.
  const status = vehicle ? vehicle.status : VehicleStatus.demo;
  // Has to come before the lookup, because banners holds no entry for an active vehicle.
  if (!status || status === VehicleStatus.active) return null;
  const { title, description, icon, color } = banners[status];
  // A pending vehicle leads nowhere until contact_client_care is set: the banner takes no taps and
  // shows no arrow. Once it is set, a tap asks whether to write to client care.
  const isWaiting = status === VehicleStatus.pending && !vehicle?.uploaded_at_details?.contact_client_care;
  const tap = () => {
    onTapped?.();
    openVerificationStep(vehicle, 'home');
  };
  return (
    <RoundedBox className={css.banner} onTap={isWaiting ? undefined : tap}>
      <span className={css.sign} style={{ '--sign': color } as CSSProperties}>
        <Icon path={icon} size={24} />
      </span>
      <span className={css.texts}>
        <span className={css.title}>{text(title)}</span>
        <span className={css.description}>
          {description ? text(description) : cardWantedText(vehicle?.remaining_grace ?? null)}
        </span>
      </span>
      {!isWaiting && <Icon path="assets/images/icon_right_black.svg" size={18} color="var(--brand-dark)" mirrorInRtl />}
    </RoundedBox>
  );
}

/**
 * Null and negative days give the general text. With 5 days left, the other text is filled with
 * the counted 5; 0 still counts as a number of days.
 */
function cardWantedText(days: number | null): string {
  if (days === null || days < 0) return text('statusDescriptionBeforeRelease');
  return text('statusDescriptionUnverifiedRejected', countedDays(days));
}

interface Banner {
  title: TextKey;
  /** Without one, it says until when the registration card is wanted. */
  description?: TextKey;
  icon: AssetPath;
  color: string;
}

const amber = 'rgb(244 175 67)';

/**
 * Shared by two statuses as it stands and the base of a third, so an edit here reaches all three.
 */
const unverified: Banner = {
  title: 'statusTitleUnverified',
  description: 'statusDescriptionBeforeRelease',
  icon: 'assets/images/time_picker_icon.svg',
  color: 'var(--brand-dark)',
};

/**
 * The type demands an entry for each status but the verified one, so a status added to the
 * enumeration doesn't compile until it has a banner. Setting description to undefined is needed to
 * drop the one that the spread brings along; the rejected entry simply has none. Both then show
 * the remaining days.
 */
const banners: Readonly<Record<Exclude<VehicleStatus, 'verified'>, Banner>> = {
  [VehicleStatus.demo]: {
    title: 'statusTitleAddACar',
    description: 'statusDescriptionDemo',
    icon: 'assets/images/add_vehicle.svg',
    color: amber,
  },
  [VehicleStatus.unverifiedBeforeRelease]: unverified,
  [VehicleStatus.unverified]: unverified,
  [VehicleStatus.unverifiedBeforeGrace]: { ...unverified, description: undefined },
  [VehicleStatus.pending]: {
    title: 'statusTitlePending',
    description: 'statusDescriptionPending',
    icon: 'assets/images/time_picker_icon.svg',
    color: amber,
  },
  [VehicleStatus.rejected]: {
    title: 'statusTitleRejected',
    icon: 'assets/images/close.svg',
    color: 'var(--error)',
  },
};
