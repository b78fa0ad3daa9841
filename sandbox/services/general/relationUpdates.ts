import { Hono } from 'hono';
import { type Env, emptyResponse } from '../../http.ts';
import { signedIn } from '../../signedIn.ts';
import { answerContactRequest } from '../../world/contacts.ts';
import { findAccount } from '../../world/find.ts';

/** Answers a contact's request to change the relation, such as from friend to family. */
export const relationUpdates = new Hono<Env>().post(
  '/user/:id/:answer{(accept|decline)_update_relation}',
  signedIn,
  (c) => {
    const isAccepted = c.req.param('answer').startsWith('accept');
    answerContactRequest(c.var.account, findAccount(c.req.param('id')), isAccepted);
    return emptyResponse(c);
  },
);
