/*
 * Shows the chosen centre as a button with its name and closure notice, together with a map as
 * long as one can be drawn. Whether it can is the only state kept here, and the card's data-map
 * attribute passes it on to the styles.
 */
import { useRef, useState } from 'react';
import { BranchMapView } from '#blocks/branchMap/map/BranchMapView.tsx';
import { upperCaseName } from '#core/upperCase.ts';
import type { BranchModel } from '#data/models/branch.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './SummaryCentreCard.module.css';

interface SummaryCentreCardProps {
  centre: BranchModel;
  /** Why it is closed, if it is. */
  closureNotice: string | null;
  onTap: () => void;
}

/** The chosen centre where it lies. A tap leads back to the choice. */
export function SummaryCentreCard({ centre, closureNotice, onTap }: SummaryCentreCardProps) {
  const name = useRef<HTMLSpanElement>(null);
  // Only the first render reads the location. Once the map has reported itself unavailable, the
  // card does without it for as long as it is mounted.
  const [canDrawMap, setCanDrawMap] = useState(centre.location !== null);
  // The map is inert, so clicks and focus pass it by and the button below takes the tap.
  return (
    <div className={css.card} data-map={canDrawMap}>
      {canDrawMap && (
        <div className={css.map} inert>
          <BranchMapView
            tab="service"
            branches={[centre]}
            selectedBranch={centre}
            ownPosition={null}
            selectionZoom={13}
            coveredBy={name}
            onMarkerTap={onTap}
            onUnavailable={() => setCanDrawMap(false)}
          />
        </div>
      )}
      <PlainButton className={css.button} onTap={onTap}>
        <span ref={name} className={css.name}>
          <Icon path="assets/images/icons/shared/ic_location.svg" size={16} color="var(--text)" />
          <span>
            <BidiText as="p">{upperCaseName(centre.name ?? '')}</BidiText>
            {closureNotice && (
              <BidiText as="p" className={css.notice}>
                {closureNotice}
              </BidiText>
            )}
          </span>
        </span>
      </PlainButton>
    </div>
  );
}
