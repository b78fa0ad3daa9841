import useSWR from 'swr';
import { fetchNotification } from '@/services/fetchers';
import type { NotificationsSummary } from '@/services/records';

/** How many notifications wait to be read, asked again every half minute. */
export function useNotificationSummary(): NotificationsSummary | undefined {
  return useSWR<NotificationsSummary>('/notificationsSummary', fetchNotification, {
    suspense: false,
    dedupingInterval: 3000,
    refreshInterval: 30_000,
    revalidateOnMount: true,
    revalidateOnFocus: true,
    revalidateOnReconnect: true,
  }).data;
}
