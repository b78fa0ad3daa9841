import { expect, it, vi } from 'vitest';
import { isLegalAge } from './isLegalAge';

it('accepts users from their eighteenth birthday on', () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 5, 12) });
  const { passes } = isLegalAge({ message: 'no' });
  const ofAge = ['2008-03-05', '1950-01-01', new Date(2008, 2, 5, 12)];
  const others = ['2008-03-06', '', undefined, 'soon'];
  expect([...ofAge, ...others].filter((date) => passes(date, {}))).toEqual(ofAge);
});
