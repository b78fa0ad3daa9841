import { Hono } from 'hono';
import { done, type Env, fieldsOf } from '../../env.ts';
import { signedInBare } from '../../signedIn.ts';
import { findGroup } from '../../world/find.ts';
import { readRelation } from '../../world/relation.ts';
import { accept, cancel, decline, requestToJoin } from '../../world/requests.ts';

export const requests = new Hono<Env>()
  .post('/sharingRequests/createSharingRequest', signedInBare, (c) => {
    const input = fieldsOf<{ relation: string; postId: number; promoTag: string }>(c.var.body);
    const group = findGroup(input.postId);
    const relation = readRelation(input.relation) ?? group.relation;
    requestToJoin(c.var.account, group, { relation, promoTag: input.promoTag });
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
