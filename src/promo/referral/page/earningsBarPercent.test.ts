import { expect, it } from 'vitest';
import { earningsBarPercent } from './earningsBarPercent';

const euros = (value: number) => ({ value, currency: 'EUR' }) as const;

it.each([
  [10, 150, 25.6],
  [75, 150, 79],
  [150, 150, 100],
  [400, 150, 100],
  [10, 50, 20],
  [50, 100, 50],
  [-5, 50, 0],
  [0, 150, 0],
  [5, 0, 0],
])('%d of at most %d fills %d per cent', (amount, maximum, percent) => {
  expect(earningsBarPercent(euros(amount), euros(maximum))).toBeCloseTo(percent, 1);
});
