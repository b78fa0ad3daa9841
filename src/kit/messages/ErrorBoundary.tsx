import { Component, type ErrorInfo, type ReactNode } from 'react';

interface ErrorBoundaryProps {
  children?: ReactNode;
  /** Takes the place of the children once one of them has failed. */
  fallback?: ReactNode;
  /** Another value, such as the address of another page, gives the children a new chance. Without one it is over for good. */
  resetBy?: string;
}

interface ErrorBoundaryState {
  hasFailed: boolean;
  /** Where it failed. */
  at?: Pick<ErrorBoundaryProps, 'resetBy'>;
}

/** Keeps a part of a screen that fails from taking the rest down. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  static getDerivedStateFromProps({ resetBy }: ErrorBoundaryProps, { hasFailed, at }: ErrorBoundaryState) {
    if (!hasFailed) return null;
    if (!at) return { at: { resetBy } };
    return at.resetBy === resetBy ? null : { hasFailed: false, at: undefined };
  }

  override componentDidCatch(failure: unknown, { componentStack }: ErrorInfo) {
    console.error(failure, componentStack);
  }

  override render() {
    return this.state.hasFailed ? (this.props.fallback ?? null) : this.props.children;
  }
}
