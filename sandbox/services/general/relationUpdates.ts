import { Hono } from 'hono';
import { done, type Env } from '../../env.ts';
import { signedIn } from '../../signedIn.ts';
import { answerContact } from '../../world/contacts.ts';
import { findAccount } from '../../world/find.ts';

/** A contact would like to be something else to somebody. */
export const relationUpdates = new Hono<Env>().post(
  '/user/:id/:answer{(accept|decline)_update_relation}',
  signedIn,
  (c) => {
    const isAccepted = c.req.param('answer').startsWith('accept');
    answerContact(c.var.account, findAccount(c.req.param('id')), isAccepted);
    return done(c);
  },
);
