import { Component, type ReactNode } from 'react';
import { reportError } from './errorReport';

interface Props {
  fallback: ReactNode;
  children: ReactNode;
}

/** Shows the fallback from the first crash below it on. The way out is to load the page again. */
export class RouteErrorBoundary extends Component<Props, { hasError: boolean; error?: unknown }> {
  override state: { hasError: boolean; error?: unknown } = { hasError: false };

  static getDerivedStateFromError(error: unknown) {
    return { hasError: true, error };
  }

  override componentDidCatch(error: unknown) {
    console.error(error);
    reportError(error);
  }

  override render() {
    return this.state.hasError ? this.props.fallback : this.props.children;
  }
}
