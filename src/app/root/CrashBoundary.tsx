import { Component, type PropsWithChildren } from 'react';
import { CacheManager } from '#/core/cache/CacheManager';
import { crashReporter } from '#/core/crashes/crashReporter';
import { FallbackComponent } from './FallbackComponent';

type Props = PropsWithChildren<{ onReset(): void }>;

/** Catches what no screen has caught: the student sees a way on instead of a blank page. */
export class CrashBoundary extends Component<Props, { hasCrashed: boolean }> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError() {
    return { hasCrashed: true };
  }

  override componentDidCatch(error: unknown) {
    crashReporter.captureException(error);
    // The next start shows the kept answers before it has asked the server: one that fails would fail again.
    void CacheManager.clear();
  }

  private reset = () => {
    this.props.onReset();
    this.setState({ hasCrashed: false });
  };

  override render() {
    return this.state.hasCrashed ? (
      <FallbackComponent resetError={this.reset} />
    ) : (
      this.props.children
    );
  }
}
