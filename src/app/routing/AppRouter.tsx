import { type ReactNode, useState } from 'react';
import {
  UNSAFE_createBrowserHistory as createBrowserHistory,
  unstable_HistoryRouter as HistoryRouter,
} from 'react-router';
import { withEntryTracking } from '@/kit/withEntryTracking';
import { settings } from '@/services/settings';

/** The router of the main app. Every way to another page goes through it, be it a link, a redirect or a store's. */
export function AppRouter({ children }: { children: ReactNode }) {
  const [history] = useState(() => withEntryTracking(createBrowserHistory({ v5Compat: true })));
  return (
    <HistoryRouter history={history} basename={`${settings.BASENAME}/`} useTransitions={false}>
      {children}
    </HistoryRouter>
  );
}
