import { Component, type ErrorInfo, type ReactNode, startTransition } from 'react';
import { onServiceBack } from '@/services/onServiceBack';
import { manualRetries } from '../cache/manualRetries';

interface ErrorBoundaryProps {
  children?: ReactNode;
  /** Replaces the children after an error. `retry` renders them again. */
  fallback?: ReactNode | ((failure: unknown, retry: () => void) => ReactNode);
  /** A new value, such as the path of another page, renders the children again after an error. */
  resetBy?: string;
}

interface ErrorBoundaryState {
  hasFailed: boolean;
  failure?: unknown;
  /** Value of `resetBy` at the time of the error. */
  at?: Pick<ErrorBoundaryProps, 'resetBy'>;
}

/**
 * Keeps an error in one part of a screen from affecting the rest. After a failed request, the children are
 * rendered again once the service responds.
 */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasFailed: false };
  private stopWaiting = () => {};

  static getDerivedStateFromError(failure: unknown) {
    return { hasFailed: true, failure };
  }

  static getDerivedStateFromProps({ resetBy }: ErrorBoundaryProps, { hasFailed, at }: ErrorBoundaryState) {
    if (!hasFailed) return null;
    if (!at) return { at: { resetBy } };
    return at.resetBy === resetBy ? null : { hasFailed: false, at: undefined };
  }

  override componentDidCatch(failure: unknown, { componentStack }: ErrorInfo) {
    console.error(failure, componentStack);
    this.stopWaiting();
    // In a transition, so that the surrounding content stays visible while the children load.
    this.stopWaiting = onServiceBack(failure, () => startTransition(this.retry));
  }

  override componentWillUnmount() {
    this.stopWaiting();
  }

  private retry = () => {
    manualRetries.count += 1;
    this.setState({ hasFailed: false, at: undefined });
  };

  override render() {
    const { children, fallback = null } = this.props;
    const { hasFailed, failure } = this.state;
    if (!hasFailed) return children;
    return typeof fallback === 'function' ? fallback(failure, this.retry) : fallback;
  }
}
