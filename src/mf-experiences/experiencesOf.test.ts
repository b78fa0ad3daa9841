import { expect, it } from 'vitest';
import { Money } from '@/lib/Money';
import { experiencesOf } from './experiencesOf';

it('returns the complete experiences of each market with their dates in order', () => {
  expect(experiencesOf('ES')).toEqual([]);
  expect(experiencesOf()).toEqual([]);
  const records = experiencesOf('IT');
  expect(records).toHaveLength(16);
  for (const { id, details, carousel, description } of records) {
    const { dates, price, joiners } = details;
    expect([id, dates]).toEqual([id, [...new Set(dates)].sort((one, other) => one - other)]);
    expect([id, Money.from(price).isPositive(), dates.length > 0, carousel.length > 0]).toEqual([
      id,
      true,
      true,
      true,
    ]);
    expect([id, new Set(joiners.map(({ name }) => name)).size]).toEqual([id, joiners.length]);
    expect(description).toContain('description');
  }
});
