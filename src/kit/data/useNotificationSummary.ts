import useSWR from 'swr';
import { fetchNotification } from '@/services/fetchers';
import type { NotificationsSummary } from '@/services/records';

/** Number of unread notifications, updated every 30 s. */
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
