import { Component, type ReactNode } from 'react';
import { reportError } from '@/platform/crashReporting';
import { FaultNotice } from './FaultNotice';

interface Props {
  children?: ReactNode;
  /** Stands in for children that failed, in place of the notice; null leaves the place empty. */
  fallback?: ReactNode | ((retry: () => void) => ReactNode);
  /** What the notice's button does instead of drawing the children afresh. */
  onRetry?: () => void;
  /** What it does if the children, drawn afresh, have failed again: the records that they show may be at fault. */
  onLastRetry?: () => void;
  /** What the children show: with another one they get a new try. */
  subject?: unknown;
}

interface State {
  hasFailed: boolean;
}

/** Keeps a fault in drawing its children from taking the rest of the app with it. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { hasFailed: false };
  private hasRetried = false;

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    reportError(error);
  }

  override componentDidUpdate({ subject }: Props, { hasFailed }: State) {
    if (!hasFailed || subject === this.props.subject) return;
    this.hasRetried = false;
    this.setState({ hasFailed: false });
  }

  private retry = () => {
    const { onRetry, onLastRetry } = this.props;
    if (onRetry) return onRetry();
    if (this.hasRetried && onLastRetry) return onLastRetry();
    this.hasRetried = true;
    this.setState({ hasFailed: false });
  };

  override render() {
    const { children, fallback } = this.props;
    if (!this.state.hasFailed) return children;
    if (fallback === undefined) return <FaultNotice onRetry={this.retry} />;
    return typeof fallback === 'function' ? fallback(this.retry) : fallback;
  }
}
