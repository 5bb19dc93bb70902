import { Component, type ReactNode } from 'react';
import { PageFailure } from './PageFailure.tsx';

/** A page that fails while it is drawn offers another try; the others stay as they are. */
export class PageBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <PageFailure onTryAgain={() => this.setState({ hasFailed: false })} />;
  }
}
