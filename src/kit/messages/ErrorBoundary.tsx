import { Component, type ErrorInfo, type ReactNode } from 'react';

interface ErrorBoundaryProps {
  children?: ReactNode;
  /** Takes the place of the children once one of them has failed. */
  fallback?: ReactNode;
  /** Another value, such as the address of another page, gives the children a new chance. Without one it is over for good. */
  resetBy?: string;
}

/** Keeps a part of a screen that fails from taking the rest down. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(failure: unknown, { componentStack }: ErrorInfo) {
    console.error(failure, componentStack);
  }

  override componentDidUpdate({ resetBy }: ErrorBoundaryProps) {
    if (this.state.hasFailed && resetBy !== this.props.resetBy) this.setState({ hasFailed: false });
  }

  override render() {
    return this.state.hasFailed ? (this.props.fallback ?? null) : this.props.children;
  }
}
