import { Hono } from 'hono';
import { done, type Env, fieldsOf } from '../../env.ts';
import { refuse } from '../../refuse.ts';
import { signedInBare } from '../../signedIn.ts';
import { state } from '../../state.ts';

/** What the network knows of the signed-in user. */
export const viewer = new Hono<Env>()
  .get('/getUserNetworkInfo', signedInBare, (c) => {
    const { postCreated, postJoined, trust } = c.var.account;
    return c.json({ postCreated, postJoined, trust });
  })

  .get('/utilities/migrate/hasNetflixToMigrate', signedInBare, (c) =>
    c.json({ hasNetflixToMigrate: state.groupsToMigrate[c.var.account.id] ?? null }),
  )

  .post('/sharingPost/createSelfSharingInvite', signedInBare, (c) => {
    const { postId, token = '' } = fieldsOf<{ postId: number; token: string }>(c.var.body);
    if (typeof postId !== 'number') refuse(400, 'POST_NOT_FOUND');
    const accountId = c.var.account.id;
    const isKnown = state.selfInvites.some((one) => one.accountId === accountId && one.postId === postId);
    if (!isKnown) state.selfInvites.push({ accountId, postId, token });
    return done(c);
  });
