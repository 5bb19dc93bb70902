import { branchTextForTab } from '#blocks/branchMap/branches.ts';
import type { BranchModel } from '#data/models/branch.ts';
import { BranchInfoCard } from '#ui/controls/cards/BranchInfoCard.tsx';

/** Where an order is picked up. */
export const ShowroomCard = ({ showroom, onChange }: { showroom: BranchModel; onChange?: () => void }) => (
  <BranchInfoCard
    name={showroom.name ?? ''}
    address={showroom.street}
    openingTime={branchTextForTab(showroom, 'showroom')}
    onChange={onChange}
  />
);
