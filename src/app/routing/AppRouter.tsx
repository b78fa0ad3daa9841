import { type ReactNode, useState } from 'react';
import {
  UNSAFE_createBrowserHistory as createBrowserHistory,
  unstable_HistoryRouter as HistoryRouter,
} from 'react-router';
import { withEntryTracking } from '@/kit/withEntryTracking';
import { settings } from '@/services/settings';

/** Router of the main app. All navigation goes through its history, including that of the stores. */
export function AppRouter({ children }: { children: ReactNode }) {
  const [history] = useState(() => withEntryTracking(createBrowserHistory({ v5Compat: true })));
  return (
    <HistoryRouter history={history} basename={`${settings.BASENAME}/`} useTransitions={false}>
      {children}
    </HistoryRouter>
  );
}
