import { expect, it } from 'vitest';
import { features } from './features';
import { guestFeatures } from './guestFeatures';

it('what guests can open stands in a feature that they load', () => {
  const lost = features
    .filter((feature) => !guestFeatures.includes(feature))
    .flatMap(({ rows = [], modals = [] }) => [...rows, ...modals])
    .filter(({ in: tables }) => tables?.includes('guest'));
  expect(lost).toEqual([]);
});
