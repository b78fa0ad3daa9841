import { Hono } from 'hono';
import { done, type Env, fieldsOf } from '../../env.ts';
import { signedInBare } from '../../signedIn.ts';
import { findGroup } from '../../world/find.ts';
import { readRelation } from '../../world/relation.ts';
import { accept, ask, cancel, decline } from '../../world/requests.ts';

export const requests = new Hono<Env>()
  .post('/sharingRequests/createSharingRequest', signedInBare, (c) => {
    const given = fieldsOf<{ relation: string; postId: number; promoTag: string }>(c.var.body);
    const group = findGroup(given.postId);
    const relation = readRelation(given.relation) ?? group.relation;
    ask(c.var.account, group, { relation, promoTag: given.promoTag });
    return done(c);
  })
  .post('/sharingRequests/cancelSharingRequest', signedInBare, (c) => {
    cancel(c.var.account, findGroup(c.var.body));
    return done(c);
  })
  .post('/sharingRequests/acceptSharingRequest', signedInBare, (c) => {
    accept(c.var.account, fieldsOf<{ sharingRequestId: number }>(c.var.body).sharingRequestId);
    return done(c);
  })
  .post('/sharingRequests/declineSharingRequest', signedInBare, (c) => {
    decline(c.var.account, fieldsOf<{ sharingRequestId: number }>(c.var.body).sharingRequestId);
    return done(c);
  });
