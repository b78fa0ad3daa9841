import { Hono } from 'hono';
import { done, type Env, fieldsOf } from '../../env.ts';
import { refuse } from '../../refuse.ts';
import { signedInBare } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { findGroup } from '../../world/find.ts';
import {
  acceptInvite,
  declineInvite,
  invite,
  inviteByLink,
  inviteLinkToken,
} from '../../world/invitations.ts';
import { readRelation } from '../../world/relation.ts';

export const invitations = new Hono<Env>()
  .post('/sharingPost/createSharingInvite', signedInBare, (c) => {
    const input = fieldsOf<{ relation: string; postId: number; userId: number }>(c.var.body);
    invite(c.var.account, findGroup(input.postId), input.userId, readRelation(input.relation));
    return done(c);
  })
  .post('/sharingPost/acceptSharingInvite', signedInBare, (c) => {
    acceptInvite(c.var.account, fieldsOf<{ sharingRequestId: number }>(c.var.body).sharingRequestId);
    return done(c);
  })
  .post('/sharingPost/declineSharingInvite', signedInBare, (c) => {
    declineInvite(c.var.account, fieldsOf<{ sharingRequestId: number }>(c.var.body).sharingRequestId);
    return done(c);
  })

  .post('/sharingPost/createInviteLink', signedInBare, (c) =>
    c.text(inviteLinkToken(c.var.account, findGroup(c.req.query('postId')))),
  )

  /** Records that the user has opened a link to the group. Only a link with a token is an invitation. */
  .post('/sharingPost/createSelfSharingInvite', signedInBare, (c) => {
    const { postId, token = '' } = fieldsOf<{ postId: number; token: string }>(c.var.body);
    if (typeof postId !== 'number') refuse(400, 'POST_NOT_FOUND');
    const accountId = c.var.account.id;
    const isKnown = state.selfInvites.some((one) => one.accountId === accountId && one.postId === postId);
    if (!isKnown) state.selfInvites.push({ accountId, postId, token });
    if (token) inviteByLink(c.var.account, token);
    return done(c);
  });
