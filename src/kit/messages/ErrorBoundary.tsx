import { Component, type ErrorInfo, type ReactNode, startTransition } from 'react';
import { onServiceBack } from '@/services/onServiceBack';
import { manualRetries } from '../cache/manualRetries';

interface ErrorBoundaryProps {
  children?: ReactNode;
  /** Takes the place of the children once one of them has failed. `retry` gives them a new chance. */
  fallback?: ReactNode | ((failure: unknown, retry: () => void) => ReactNode);
  /** Another value, such as the address of another page, gives the children a new chance. Without one it is over for good. */
  resetBy?: string;
}

interface ErrorBoundaryState {
  hasFailed: boolean;
  failure?: unknown;
  /** Where it failed. */
  at?: Pick<ErrorBoundaryProps, 'resetBy'>;
}

/**
 * Keeps a part of a screen that fails from taking the rest down. What only wasn't answered comes by itself once the service
 * is back.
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
    // What stands around it stays in sight until it is there.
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
