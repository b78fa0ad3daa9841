import type { ErrorInfo } from 'react';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { reportError } from './errorReport';

/** Reports the first crash below it and shows the fallback from then on. The way out is to load the page again. */
export class RouteErrorBoundary extends ErrorBoundary {
  override componentDidCatch(failure: unknown, info: ErrorInfo) {
    super.componentDidCatch(failure, info);
    reportError(failure);
  }
}
