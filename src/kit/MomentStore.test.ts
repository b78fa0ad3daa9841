/*
 * Tests the date store with real dayjs formatting and the shared locale.
 */
import { expect, it } from 'vitest';
import { locale } from '@/lib/locale';
import { isError } from '@/services/AppError';
import { MomentStore } from './MomentStore';

it('uses the current language, even after a store reset', () => {
  locale.use('pt');
  MomentStore.reset();
  // Read after the reset, because the store replaces this function and an earlier reference would
  // be the old one.
  const { e } = MomentStore;
  expect(e('2024-03-05').format('DD MMMM YYYY')).toBe('05 de março de 2024');
  expect(e('31/12/2023', 'DD/MM/YYYY').add(1, 'day').format('YYYY-MM-DD')).toBe('2024-01-01');
  expect(e().subtract(3, 'hour').fromNow()).toBe('há 3 horas');
  // By default isBetween excludes both ends, so a date equal to the start is not between.
  expect(e('2024-01-01').isBetween('2024-01-01', '2024-02-01')).toBe(false);
});

it('returns an error when there are no date functions to switch', () => {
  MomentStore.set('e', undefined as never);
  expect(isError(MomentStore.setLocale('it'))).toBe(true);
  MomentStore.reset();
});
