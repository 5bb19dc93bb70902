/*
 * Holds elements of the cards under the names they are listed by, built once when the module
 * loads. Controls with several uses appear more than once, with other props each time. Nothing
 * here changes on a tap, as the handlers are doNothing.
 */
import { DefaultBadge } from '#ui/controls/badges/DefaultBadge.tsx';
import { VerifiedBadge } from '#ui/controls/badges/VerifiedBadge.tsx';
import { BranchInfoCard } from '#ui/controls/cards/BranchInfoCard.tsx';
import { ChevronCard } from '#ui/controls/cards/ChevronCard.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { ServiceIconStrip } from '#ui/controls/cards/ServiceIconStrip.tsx';
import { StatusMessageCard } from '#ui/controls/cards/StatusMessageCard.tsx';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { doNothing, longText } from '#ui/gallery/samples.ts';

/**
 * Shared by the strip and the second branch card. With `as const` the list is readonly, so both
 * controls have to accept a readonly one. The titles have from one word to three, which shows how
 * labels of unequal length stand side by side.
 */
const services = [
  { title: 'Call', icon: 'assets/images/ic_call_new.svg' },
  { title: 'Write an email', icon: 'assets/images/icons/more_options/ic_mail_new.svg' },
  { title: 'Navigate', icon: 'assets/images/icons/more_options/ic_navigate_new.svg' },
  { title: 'Roadside assistance', icon: 'assets/images/icons/help/ic_rsa_section.svg' },
  { title: 'Frequently asked questions', icon: 'assets/images/icons/menu/ic_faq.svg' },
] as const;

/**
 * TitledCard takes its picture in two ways: iconUrl is an address on the server, icon a path among
 * the app's assets. The opening time stands in braces because \n breaks the line only in a
 * JavaScript string; in a plain JSX attribute the backslash and the n would be shown. The two
 * branch cards divide the props between them: one is selected, with address and hours, and can be
 * cleared, the other has services and can be changed.
 */
export const cards = {
  RoundedBox: <RoundedBox padded>{longText}</RoundedBox>,
  TitledCard: (
    <>
      <TitledCard title="Home" trailing={<DefaultBadge />}>
        {longText}
      </TitledCard>
      <TitledCard iconUrl="/api/pictures/icons/trade_in.svg" title="Trade in">
        {longText}
      </TitledCard>
      <TitledCard
        icon="assets/images/icons/ic_chassis.svg"
        title="Chassis number"
        action="Verify"
        onAction={doNothing}
        status={<VerifiedBadge isVerified onVerify={doNothing} />}
      >
        WVZZZ1KZAW000001
      </TitledCard>
    </>
  ),
  ChevronCard: (
    <>
      <ChevronCard label="Language" icon="assets/images/menu_language.svg" onTap={doNothing} />
      <ChevronCard label={longText} icon="assets/images/menu_terms.svg" onTap={doNothing} />
      <ChevronCard label="Delivery" value="Home" onTap={doNothing} />
    </>
  ),
  ServiceIconStrip: <ServiceIconStrip items={services} onItemTap={doNothing} />,
  StatusMessageCard: (
    <StatusMessageCard
      icon="assets/images/time_picker_icon.svg"
      title="Claim in progress"
      message="Thank you for adding your vehicle. Our team will verify the details shortly."
      description="Until then you can look around."
    />
  ),
  BranchInfoCard: (
    <>
      <BranchInfoCard
        name="Oranth Marina"
        address="12 Harbour Road, Marina District, next to the lighthouse"
        openingTime={'Sunday to Thursday 08:00 - 20:00\nSaturday 09:00 - 14:00'}
        isSelected
        onTap={doNothing}
        onClear={doNothing}
      />
      <BranchInfoCard name="Oranth Airport" services={services} onServiceTap={doNothing} onChange={doNothing} />
    </>
  ),
};
