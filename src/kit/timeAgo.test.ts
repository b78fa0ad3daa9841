import { expect, it } from 'vitest';
import { locale } from '@/lib/locale';
import { timeAgo } from './timeAgo';

it.each([
  [-180, '3 hours ago'],
  [0, 'a few seconds ago'],
  [60, 'a few seconds ago'],
])('never puts what has happened into the future: the clock differs by %d minutes', (minutes, text) => {
  locale.use('en');
  expect(timeAgo(new Date(Date.now() + minutes * 60_000).toISOString())).toBe(text);
});
