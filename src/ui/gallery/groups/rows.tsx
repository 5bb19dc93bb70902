/*
 * Shows the row controls, mostly with fixed props and callbacks that do nothing. ExpandableRow is
 * the exception: it takes its open state from outside, so a small wrapper component holds that
 * state.
 */
import { useState } from 'react';
import { VerifiedBadge } from '#ui/controls/badges/VerifiedBadge.tsx';
import { ChevronListTile } from '#ui/controls/rows/ChevronListTile.tsx';
import { CopyableValueRow } from '#ui/controls/rows/CopyableValueRow.tsx';
import { ExpandableRow } from '#ui/controls/rows/ExpandableRow.tsx';
import { LogOutRow } from '#ui/controls/rows/LogOutRow.tsx';
import { TitleDescriptionTile } from '#ui/controls/rows/TitleDescriptionTile.tsx';
import { SkeletonTileRow, SkeletonTileWrap } from '#ui/controls/SkeletonTiles.tsx';
import { StepIndicator } from '#ui/controls/steps/StepIndicator.tsx';
import { doNothing, longText } from '#ui/gallery/samples.ts';

/**
 * Several controls appear twice to show their extremes, such as a tile with every part beside one
 * with only a title, or a short label beside a long one. The step indicator stays at step 2
 * whatever is tapped; the one that moves is in the frames group.
 */
export const rows = {
  TitleDescriptionTile: (
    <>
      <TitleDescriptionTile
        icon="assets/images/icons/shared/ic_location.svg"
        title="Address"
        description={longText}
        descriptionLines={2}
        badge={<VerifiedBadge isVerified={false} onVerify={doNothing} />}
      />
      <TitleDescriptionTile title="Only a title" />
    </>
  ),
  ChevronListTile: (
    <div>
      <ChevronListTile label="Service history" onTap={doNothing} />
      <ChevronListTile label={longText} onTap={doNothing} />
    </div>
  ),
  CopyableValueRow: (
    <CopyableValueRow icon="assets/images/icons/ic_chassis.svg" title="Chassis number" value="WVZZZ1KZAW000001" />
  ),
  ExpandableRow: <Expandable />,
  StepIndicator: (
    <StepIndicator
      steps={['Showroom', 'Type of\nservice', 'Date & time', 'Summary'].map(title => ({ title }))}
      currentStep={2}
      onStepTapped={doNothing}
    />
  ),
  'SkeletonTileRow, SkeletonTileWrap': (
    <>
      <SkeletonTileRow />
      <SkeletonTileWrap />
    </>
  ),
  LogOutRow: <LogOutRow onLogOut={doNothing} />,
};

/**
 * The row reports a toggle and is told its new state through isExpanded. The setter is passed as
 * it is, so whatever value the row reports becomes the state. It starts open to show the content
 * at once.
 */
function Expandable() {
  const [isExpanded, setExpanded] = useState(true);
  return (
    <ExpandableRow title="View more info" isExpanded={isExpanded} onToggled={setExpanded}>
      {longText}
    </ExpandableRow>
  );
}
