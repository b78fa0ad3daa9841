import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { signedInWithBareToken } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { findGroup } from '../../world/find.ts';
import {
  acceptInvite,
  declineInvite,
  inviteByLink,
  inviteLinkToken,
  inviteToGroup,
} from '../../world/invitations.ts';
import { readRelation } from '../../world/relation.ts';

export const invitations = new Hono<Env>()
  .post('/sharingPost/createSharingInvite', signedInWithBareToken, (c) => {
    const input = fieldsOf<{ relation: string; postId: number; userId: number }>(c.var.body);
    inviteToGroup(c.var.account, findGroup(input.postId), input.userId, readRelation(input.relation));
    return emptyResponse(c);
  })
  .post('/sharingPost/acceptSharingInvite', signedInWithBareToken, (c) => {
    acceptInvite(c.var.account, fieldsOf<{ sharingRequestId: number }>(c.var.body).sharingRequestId);
    return emptyResponse(c);
  })
  .post('/sharingPost/declineSharingInvite', signedInWithBareToken, (c) => {
    declineInvite(c.var.account, fieldsOf<{ sharingRequestId: number }>(c.var.body).sharingRequestId);
    return emptyResponse(c);
  })

  .post('/sharingPost/createInviteLink', signedInWithBareToken, (c) =>
    c.text(inviteLinkToken(c.var.account, findGroup(c.req.query('postId')))),
  )

  /** Records that the user has opened a link to the group. Only a link with a token is an invitation. */
  .post('/sharingPost/createSelfSharingInvite', signedInWithBareToken, (c) => {
    const { postId, token = '' } = fieldsOf<{ postId: number; token: string }>(c.var.body);
    if (typeof postId !== 'number') refuse(400, 'POST_NOT_FOUND');
    const accountId = c.var.account.id;
    const isKnown = state.selfInvites.some((one) => one.accountId === accountId && one.postId === postId);
    if (!isKnown) state.selfInvites.push({ accountId, postId, token });
    if (token) inviteByLink(c.var.account, token);
    return emptyResponse(c);
  });
