import dayjs from 'dayjs';
import { expect, it } from 'vitest';
import { lastAccessText, responseTimeText } from './adminActivity';

it.each([
  [undefined, 'noValue'],
  [0, 'minute'],
  [1, 'minute'],
  [2, '15minutes'],
  [360, '6Hours'],
  [10_080, '7day'],
  [10_081, 'sleep'],
])('describes a response time of %s minutes as "%s"', (minutes, text) => {
  expect(responseTimeText(minutes)).toBe(`PostAdminPanel.chatResponseTime.${text}`);
});

it.each([
  [60, 'minutesAgo'],
  [61, 'today'],
  [24 * 60, 'lastDays'],
  [30 * 24 * 60, 'last30Days'],
  [31 * 24 * 60, 'offline'],
])('describes a visit %s minutes ago as "%s"', (minutes, text) => {
  const visit = dayjs().subtract(minutes, 'minute').toISOString();
  expect(lastAccessText(false, visit)).toBe(`PostAdminPanel.lastSession.${text}`);
  expect(lastAccessText(true, visit)).toBe('PostAdminPanel.lastSession.online');
});

it('returns undefined if the last visit is unknown', () => {
  expect(lastAccessText(undefined, null)).toBeUndefined();
});
