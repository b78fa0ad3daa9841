import type { ErrorInfo } from 'react';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { reportError } from './errorReport';

export class RouteErrorBoundary extends ErrorBoundary {
  override componentDidCatch(failure: unknown, info: ErrorInfo) {
    super.componentDidCatch(failure, info);
    reportError(failure);
  }
}
