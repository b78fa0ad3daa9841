/*
 * Checks that a stored height is reserved only as long as its offer runs.
 */
import { expect, it } from 'vitest';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { reservedHeight } from './reservedHeight';

const sandbox = useSandbox();
/**
 * Ends are timestamps in milliseconds, stored as text. One hour is 3,600,000, so negative hours
 * give an end in the past.
 */
const inHours = (hours: number) => String(Date.now() + hours * 3_600_000);

it.each([
  ['an offer without a known end', '', 115],
  ['an offer that still runs', inHours(1), 115],
  ['an offer that has ended', inHours(-1), undefined],
])('reserves the height of %s only until its end', async (_, end, expected) => {
  await sandbox.signIn('visitor@mivelo.test');
  reservedHeight.set('banner', 115, end);
  expect(reservedHeight.of('banner')).toBe(expected);
});
