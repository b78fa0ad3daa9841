import { expect, it } from 'vitest';
import { locale } from '@/lib/locale';
import { isError } from '@/services/AppError';
import { MomentStore } from './MomentStore';

it('formats, parses and compares dates in the language on screen, also after a sign-out', () => {
  locale.use('pt');
  MomentStore.reset();
  const { e } = MomentStore;
  expect(e('2024-03-05').format('DD MMMM YYYY')).toBe('05 de março de 2024');
  expect(e('31/12/2023', 'DD/MM/YYYY').add(1, 'day').format('YYYY-MM-DD')).toBe('2024-01-01');
  expect(e().subtract(3, 'hour').fromNow()).toBe('há 3 horas');
  expect(e('2024-01-01').isBetween('2024-01-01', '2024-02-01')).toBe(false);
});

it('reports that there is no date facility to switch', () => {
  MomentStore.set('e', undefined as never);
  expect(isError(MomentStore.setLocale('it'))).toBe(true);
  MomentStore.reset();
});
