import { type ReactNode, useEffect } from 'react';
import useSWR from 'swr';
import { settings } from '@/services/settings';
import { leaveApp } from '@/stores/leaveApp';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { type AppStatus, fetchAppStatus } from './appStatus';

/** Holds the app back until it is known to be open, and sends everybody to the maintenance page when it is closed. */
export function AppStatusGate({ children }: { children: ReactNode }) {
  const { data } = useSWR<AppStatus>(settings.STATUS_FILE, fetchAppStatus, {
    fallbackData: { status: 'LOADING' },
    revalidateOnMount: true,
    revalidateOnFocus: true,
    revalidateOnReconnect: true,
    suspense: false,
  });
  const status = data?.status;

  useEffect(() => {
    if (status === 'DOWN') leaveApp(settings.MAINTENANCE_PAGE);
  }, [status]);

  return status === 'LOADING' ? <TopProgressBar /> : children;
}
