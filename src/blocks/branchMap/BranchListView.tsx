/*
 * Draws a card for each given branch and keeps the selected one in view. It holds no selection of
 * its own: a tap calls onSelect, and the parent passes the choice back as selectedBranch. Notice
 * and contact actions go just to the selected card, so the other cards keep equal props and memo
 * can skip them, as long as the parent passes the same onSelect function each time.
 */
import { memo, useEffect, useRef } from 'react';
import type { BranchModel } from '#data/models/branch.ts';
import type { LocatorTab } from '#data/models/enumerations.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { BranchInfoCard } from '#ui/controls/cards/BranchInfoCard.tsx';
import { EmptyStateView } from '#ui/controls/EmptyStateView.tsx';
import css from './BranchListView.module.css';
import { branchTextForTab, isSameBranch } from './branches.ts';
import type { ContactAction } from './contactActions.ts';

interface BranchListViewProps {
  tab: LocatorTab;
  /**
   * Null draws nothing, while an empty list draws a message.
   */
  branches: readonly BranchModel[] | null;
  /**
   * Need not be an object out of the list: it is matched by id, or by its whole content where
   * there is no id.
   */
  selectedBranch: BranchModel | null;
  /** Why the selected one is closed, if it is. */
  closureNotice?: string | null;
  /** What can be done with the selected one. */
  contactActions?: readonly ContactAction[];
  onSelect: (branch: BranchModel) => void;
}

/** Branches or stations to choose from. The chosen one is always to be seen. */
export function BranchListView(props: BranchListViewProps) {
  const { tab, branches, selectedBranch, closureNotice, contactActions, onSelect } = props;
  const { text } = useTexts();
  const list = useRef<HTMLUListElement>(null);
  // It is -1 when nothing is selected or the selected one isn't listed; then no card is marked,
  // and the effect finds no child to scroll to.
  const selectedIndex = branches?.findIndex(branch => isSameBranch(branch, selectedBranch)) ?? -1;

  // biome-ignore lint/correctness/useExhaustiveDependencies: its card grows by the notice
  useEffect(() => {
    // The items stand in the order of the branches, so the index fits both. With "nearest" the
    // list stays put when the card is already in full view.
    list.current?.children[selectedIndex]?.scrollIntoView({ block: 'nearest' });
  }, [selectedIndex, closureNotice]);

  if (!branches) return null;
  if (!branches.length) {
    const message = tab === 'service' ? 'NoServiceCenterIsAvailable' : 'locatorNoResultFoundError';
    return <EmptyStateView message={text(message)} />;
  }
  return (
    <ul ref={list} className={css.list}>
      {branches.map((branch, index) => (
        <li key={branch.id ?? `${branch.name} ${index}`} data-selected={index === selectedIndex}>
          <BranchCard
            branch={branch}
            tab={tab}
            isSelected={index === selectedIndex}
            closureNotice={index === selectedIndex ? closureNotice : undefined}
            contactActions={index === selectedIndex ? contactActions : undefined}
            onSelect={onSelect}
          />
        </li>
      ))}
    </ul>
  );
}

/**
 * Takes a flag rather than the selected branch, so that a new choice changes the props of the old
 * and the new card alone.
 */
interface BranchCardProps extends Pick<BranchListViewProps, 'tab' | 'closureNotice' | 'contactActions' | 'onSelect'> {
  branch: BranchModel;
  isSelected: boolean;
}

/** Hundreds of them stay as they are when another one is chosen. */
const BranchCard = memo(({ branch, tab, isSelected, closureNotice, contactActions, onSelect }: BranchCardProps) => (
  <BranchInfoCard
    name={branch.name ?? ''}
    address={branch.street}
    openingTime={branchTextForTab(branch, tab)}
    notice={closureNotice}
    isSelected={isSelected}
    onTap={() => onSelect(branch)}
    services={contactActions}
    onServiceTap={action => action.run()}
  />
));
