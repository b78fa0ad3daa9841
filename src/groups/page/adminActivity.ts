import dayjs from 'dayjs';
import type { TextKey } from '@/i18n/Texts';

/** Longest response time in minutes for each text. */
const responseTimes = [
  [1, 'PostAdminPanel.chatResponseTime.minute'],
  [15, 'PostAdminPanel.chatResponseTime.15minutes'],
  [30, 'PostAdminPanel.chatResponseTime.30minutes'],
  [60, 'PostAdminPanel.chatResponseTime.hour'],
  [360, 'PostAdminPanel.chatResponseTime.6Hours'],
  [1440, 'PostAdminPanel.chatResponseTime.day'],
  [10_080, 'PostAdminPanel.chatResponseTime.7day'],
] as const satisfies [number, TextKey][];

export function responseTimeText(minutes: number | null | undefined): TextKey {
  if (minutes === undefined || minutes === null) return 'PostAdminPanel.chatResponseTime.noValue';
  const match = responseTimes.find(([maxMinutes]) => minutes <= maxMinutes);
  return match?.[1] ?? 'PostAdminPanel.chatResponseTime.sleep';
}

/** When the owner was last online. Undefined if unknown. */
export function lastAccessText(isOnline: boolean | undefined, lastSession: string | null | undefined) {
  if (isOnline) return 'PostAdminPanel.lastSession.online';
  if (!lastSession) return undefined;
  const minutes = dayjs().diff(lastSession, 'minute');
  const days = dayjs().diff(lastSession, 'day');
  if (days === 0) return `PostAdminPanel.lastSession.${minutes <= 60 ? 'minutesAgo' : 'today'}` as const;
  if (days <= 7) return 'PostAdminPanel.lastSession.lastDays';
  return `PostAdminPanel.lastSession.${days <= 30 ? 'last30Days' : 'offline'}` as const;
}
