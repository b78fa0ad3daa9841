import { render, screen } from '@testing-library/react';
import { MemoryRouter } from 'react-router';
import { expect, it } from 'vitest';
import { LeaderboardPodium } from './LeaderboardPodium';

const leader = (rank: number, name: string, score: number) => ({
  userId: rank,
  name,
  surname: 'Sol',
  score,
  rank,
});

const euros = (amount: string) => `€\u00a0${amount}`;

it.each([
  ['no users', [], [`1—${euros('0.00')}`, `2—${euros('0.00')}`, `3—${euros('0.00')}`], 0],
  [
    'one user',
    [leader(1, 'Ana', 5)],
    [`1Ana${euros('5.00')}`, `2—${euros('0.00')}`, `3—${euros('0.00')}`],
    1,
  ],
  [
    'five users',
    [
      leader(1, 'Ana', 5),
      leader(2, 'Bea', 5),
      leader(3, 'Maximiliana', 9),
      leader(4, 'Dan', 2),
      leader(5, 'Eva', 1),
    ],
    [`3Maximili${euros('9.00')}`, `1Ana${euros('5.00')}`, `2Bea${euros('5.00')}`],
    3,
  ],
])('shows the top three of %s', (_count, users, expected, links) => {
  render(
    <MemoryRouter>
      <LeaderboardPodium currency="EUR" users={users} />
    </MemoryRouter>,
  );
  expect(screen.getAllByRole('listitem').map(({ textContent }) => textContent)).toEqual(expected);
  expect(screen.queryAllByRole('link')).toHaveLength(links);
});
