import { expect, it } from 'vitest';
import { readLeaders } from './referral';

it('sorts the leaderboard, with a score of 0 if it is missing', () => {
  const rows = [
    { userId: 7, name: 'Ana', rank: 1 },
    { userId: 8, name: 'Bea', score: 5, rank: 0 },
    { userId: 9, score: 3, rank: 2 },
  ];
  expect(readLeaders({ rows })).toMatchObject([
    { name: 'Bea', score: 5, rank: 1 },
    { name: 'Ana', score: 0, rank: 2 },
  ]);
  expect(readLeaders(null)).toEqual([]);
});
