import { Component, type ComponentType, type ReactNode } from 'react';
import { crashReporter } from '../../platform/stand-ins/crashReporter';

interface ErrorBoundaryProps {
  /** Stands in for what failed, which is else left out. `retry` shows that again. */
  FallbackComponent?: ComponentType<{ retry: () => void }>;
  /** What is shown. With another one, a failure is over. */
  data?: unknown;
  children?: ReactNode;
}

/** Keeps a failure inside its part of the screen, and reports it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  componentDidCatch(error: unknown) {
    crashReporter.notify(error);
  }
  componentDidUpdate({ data }: ErrorBoundaryProps, { hasFailed }: { hasFailed: boolean }) {
    if (hasFailed && data !== this.props.data) this.retry();
  }
  retry = () => this.setState({ hasFailed: false });

  render() {
    const { FallbackComponent, children } = this.props;
    if (!this.state.hasFailed) return children;
    return FallbackComponent && <FallbackComponent retry={this.retry} />;
  }
}
