import { Children, type CSSProperties, type ReactNode } from 'react';
import css from './ItemListView.module.css';
import { type SectionHeaderProps, TitledSection } from './TitledSection.tsx';

interface ItemListProps {
  /** One child an item. */
  children: ReactNode;
  /** One below the other, in a row that scrolls sideways, or in columns. */
  layout?: 'list' | 'strip' | 'grid';
  /** Between items, in design units. */
  spacing?: number;
  columns?: number;
}

interface ItemListViewProps extends ItemListProps, SectionHeaderProps {
  /** Above the items, and there without them too. */
  header?: ReactNode;
}

export const ItemListView = ({ title, upperCaseTitle, trailing, header, ...list }: ItemListViewProps) => (
  <TitledSection title={title} upperCaseTitle={upperCaseTitle} trailing={trailing}>
    {header}
    <ItemList {...list} />
  </TitledSection>
);

export function ItemList({ children, layout = 'list', spacing = 16, columns = 2 }: ItemListProps) {
  const sizes = { '--spacing': spacing, '--columns': columns } as CSSProperties;
  return (
    <ul className={css[layout]} style={sizes}>
      {Children.map(children, item => item && <li>{item}</li>)}
    </ul>
  );
}
