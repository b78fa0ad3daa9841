import { type Account, establishedAccount } from './accounts.ts';
import type { Story } from './groupStories.ts';
import { UNRELIABLE } from './personIds.ts';
import { daysAgo, inDays } from './time.ts';

export const trustPeople = (): Account[] => [
  establishedAccount({
    id: 200_181,
    email: 'unknown@mivelo.test',
    about: 'Has done nothing yet to be trusted',
    name: 'Nadia',
    surname: 'Riva',
    emailVerified: false,
    createdAt: daysAgo(3),
    lastSession: daysAgo(3),
  }),
  establishedAccount({
    id: UNRELIABLE,
    email: 'unreliable@mivelo.test',
    about: 'Pays late, and has unhappy members',
    name: 'Gino',
    surname: 'Testa',
    cellphone: '+393331112282',
    image: `avatars/m${UNRELIABLE}.svg`,
    responseMinutes: 2900,
    lastSession: daysAgo(45),
  }),
];

/**
 * Groups that affect the trust level of their people. They are private, so other users don't see them in
 * lists.
 */
export const trustStories = (): Story[] => [
  {
    group: {
      id: 400_381,
      ownerId: UNRELIABLE,
      planId: 32,
      title: 'Spotify di Gino',
      description: 'Rispondo quando posso.',
      isPublic: false,
    },
    people: [210_003, 210_004, 210_007].map((accountId) => ({
      accountId,
      joinedAt: daysAgo(95),
      expiresAt: inDays(25),
    })),
    secret: {},
  },
  {
    group: {
      id: 400_382,
      ownerId: 210_008,
      planId: 22,
      title: 'Netflix, un posto non pagato',
      description: 'Quattro schermi in Ultra HD.',
      isPublic: false,
    },
    people: [{ accountId: UNRELIABLE, joinedAt: daysAgo(80), expiresAt: daysAgo(20) }],
    secret: {},
  },
];
