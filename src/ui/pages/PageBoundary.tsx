import { Component, type ReactNode } from 'react';
import { PageFailure } from './PageFailure.tsx';

interface PageBoundaryProps {
  /** Called when another try is drawn. */
  onShown: () => void;
  children: ReactNode;
}

/** A page that fails while it is drawn offers another try; the others stay as they are. */
export class PageBoundary extends Component<PageBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <PageFailure onTryAgain={() => this.setState({ hasFailed: false }, this.props.onShown)} />;
  }
}
