import { Hono } from 'hono';
import type { Env } from '../../http.ts';
import { signedIn } from '../../signedIn.ts';
import { missionsOf, trustOf } from '../../world/missions.ts';

const ACHIEVEMENTS = [
  'HIGHER_RATING',
  'FAST_REPLY',
  'AVG_LOGIN_LESS_THAN_36_HOUR',
  'NO_RATING',
  'GOOD_PAYER',
  'AT_LEAST_THREE_SHARINGS',
];

/** Older endpoint for the trust level. */
export const trust = new Hono<Env>().get('/users', signedIn, (c) => {
  const { account } = c.var;
  const completedMissions = missionsOf(account).filter(({ isCompleted }) => isCompleted);
  return c.json({
    data: {
      trust: trustOf(account),
      achievements: completedMissions
        .filter(({ name }) => ACHIEVEMENTS.includes(name))
        .map(({ name, points }) => ({ name, points })),
      trust_details: Object.fromEntries(
        completedMissions.map(({ name, points }) => [name.toLowerCase(), points]),
      ),
    },
  });
});
