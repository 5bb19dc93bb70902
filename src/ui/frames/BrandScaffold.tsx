import type { CSSProperties, ReactNode } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { LoadingOverlay } from '#ui/controls/LoadingOverlay.tsx';
import { DialogActionButtons } from '#ui/dialogs/TitledDialog.tsx';
import { useStatusBarStyle } from '#ui/theme/statusBar.ts';
import { AppTopBar, type TopBarProps } from './AppTopBar.tsx';
import css from './BrandScaffold.module.css';

interface BrandScaffoldProps extends TopBarProps {
  /** Covers the page while its request runs. */
  isLoading?: boolean;
  /** How much of a long request is done, from 0 to 1. */
  loadingProgress?: number;
  /** Content that scrolls, or ... */
  scrollBody?: ReactNode;
  /** ... content that fills the page and scrolls by itself, if at all. */
  body?: ReactNode;
  hideTopBar?: boolean;
  /** In design units. */
  topInset?: number;
  sideInset?: number;
  bodyMaxWidth?: number;
  uncappedBody?: boolean;
  bottomPanel?: ReactNode;
}

/** The frame of nearly every page: top bar, content, and a panel for the page's actions. */
export function BrandScaffold(props: BrandScaffoldProps) {
  const { isLoading, scrollBody, body, hideTopBar, topInset = 24, sideInset = 24, uncappedBody, bottomPanel } = props;
  const { bodyMaxWidth = 600 } = props;
  useStatusBarStyle('--background');
  const sizes = {
    '--top-inset': hideTopBar ? '0px' : `calc(${topInset} * var(--r))`,
    '--side-inset': `calc(${sideInset} * var(--r))`,
    '--body-width': uncappedBody ? 'none' : `calc(${bodyMaxWidth} * var(--rw))`,
  } as CSSProperties;
  return (
    <div className={css.frame} style={sizes}>
      <div className={css.page}>
        {!hideTopBar && <AppTopBar {...props} />}
        <main className={scrollBody ? css.scrollBody : css.body}>
          <div className={css.content}>{scrollBody ?? body}</div>
        </main>
        {bottomPanel}
      </div>
      {isLoading && <LoadingOverlay progress={props.loadingProgress} />}
    </div>
  );
}

interface BottomActionPanelProps {
  primaryText?: string;
  onPrimary?: () => void;
  primaryDisabled?: boolean;
  secondaryText?: string;
  onSecondary?: () => void;
  secondaryDisabled?: boolean;
  isVertical?: boolean;
  /** In place of the buttons. */
  content?: ReactNode;
  /** Without the raised sheet behind it. */
  isPlain?: boolean;
}

/** Holds the page's actions at its lower edge. */
export function BottomActionPanel({ content, isPlain, isVertical, onSecondary, ...actions }: BottomActionPanelProps) {
  const { text } = useTexts();
  return (
    <footer className={isPlain ? css.plainPanel : css.raisedPanel}>
      <div className={css.actions}>
        {content ?? (
          <DialogActionButtons
            {...actions}
            primaryText={actions.primaryText ?? text('btnDone')}
            onSecondary={onSecondary}
            showSecondary={onSecondary !== undefined}
            isHorizontal={!isVertical}
          />
        )}
      </div>
    </footer>
  );
}
