import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { signedInWithBareToken } from '../../signedIn.ts';
import { findGroup } from '../../world/find.ts';
import { readRelation } from '../../world/relation.ts';
import { acceptRequest, cancelRequest, declineRequest, requestToJoin } from '../../world/requests.ts';

export const requests = new Hono<Env>()
  .post('/sharingRequests/createSharingRequest', signedInWithBareToken, (c) => {
    const input = fieldsOf<{ relation: string; postId: number; promoTag: string }>(c.var.body);
    const group = findGroup(input.postId);
    const relation = readRelation(input.relation) ?? group.relation;
    requestToJoin(c.var.account, group, { relation, promoTag: input.promoTag });
    return emptyResponse(c);
  })
  .post('/sharingRequests/cancelSharingRequest', signedInWithBareToken, (c) => {
    cancelRequest(c.var.account, findGroup(c.var.body));
    return emptyResponse(c);
  })
  .post('/sharingRequests/acceptSharingRequest', signedInWithBareToken, (c) => {
    acceptRequest(c.var.account, fieldsOf<{ sharingRequestId: number }>(c.var.body).sharingRequestId);
    return emptyResponse(c);
  })
  .post('/sharingRequests/declineSharingRequest', signedInWithBareToken, (c) => {
    declineRequest(c.var.account, fieldsOf<{ sharingRequestId: number }>(c.var.body).sharingRequestId);
    return emptyResponse(c);
  });
