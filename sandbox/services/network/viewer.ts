import { Hono } from 'hono';
import type { Env } from '../../http.ts';
import { signedInWithBareToken } from '../../signedIn.ts';
import { trustOf } from '../../world/missions.ts';
import { postCreated, postJoined } from '../../world/standing.ts';

export const viewer = new Hono<Env>().get('/getUserNetworkInfo', signedInWithBareToken, (c) => {
  const { account } = c.var;
  return c.json({
    postCreated: postCreated(account),
    postJoined: postJoined(account),
    trust: trustOf(account),
  });
});
