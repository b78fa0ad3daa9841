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
])('an answer within %s minutes reads "%s"', (minutes, text) => {
  expect(responseTimeText(minutes)).toBe(`PostAdminPanel.chatResponseTime.${text}`);
});

it.each([
  [60, 'minutesAgo'],
  [61, 'today'],
  [24 * 60, 'lastDays'],
  [30 * 24 * 60, 'last30Days'],
  [31 * 24 * 60, 'offline'],
])('a visit %s minutes ago reads "%s"', (minutes, text) => {
  const visit = dayjs().subtract(minutes, 'minute').toISOString();
  expect(lastAccessText(false, visit)).toBe(`PostAdminPanel.lastSession.${text}`);
  expect(lastAccessText(true, visit)).toBe('PostAdminPanel.lastSession.online');
});

it('says nothing of somebody of whom nobody knows', () => {
  expect(lastAccessText(undefined, null)).toBeUndefined();
});
