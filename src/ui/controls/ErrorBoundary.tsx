import { Component, type ReactNode } from 'react';
import { reportError } from '@/platform/crashReporting';
import { FaultNotice } from './FaultNotice';

interface Props {
  children?: ReactNode;
  /** Stands in for children that failed, in place of the notice; null for what nobody would miss. */
  fallback?: ReactNode;
  /** What the notice's button does instead of drawing the children afresh. */
  onRetry?: () => void;
  /** What the children show: with another one they get a new try. */
  subject?: unknown;
}

interface State {
  hasFailed: boolean;
}

/** Keeps a fault in drawing its children from taking the rest of the app with it. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    reportError(error);
  }

  override componentDidUpdate({ subject }: Props, { hasFailed }: State) {
    if (hasFailed && subject !== this.props.subject) this.setState({ hasFailed: false });
  }

  override render() {
    const { children, fallback, onRetry = () => this.setState({ hasFailed: false }) } = this.props;
    if (!this.state.hasFailed) return children;
    return fallback === undefined ? <FaultNotice onRetry={onRetry} /> : fallback;
  }
}
