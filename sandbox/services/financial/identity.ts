import { Hono } from 'hono';
import type { Env } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { groupsJoinedBy, isActive, statusOf } from '../../world/standing.ts';
import { hasVerifiedIdentity, overdueDataOf, payoutAccountOf } from '../../world/verification.ts';

export const identity = new Hono<Env>()
  .get('/requirements', signedIn, (c) => c.json(overdueDataOf(payoutAccountOf(c.var.account))))

  .get('/checkIsJoinerAndHasNotCard', signedIn, (c) => {
    const { account } = c.var;
    // Lessons, closing groups, and those that the member is leaving have no further share to pay.
    const hasNextShare = groupsJoinedBy(account).some(
      (group) => isActive(group) && !group.lessons && statusOf(account, group) !== 'suspended',
    );
    return c.json(hasNextShare && !state.cards[account.id]);
  })

  /** Returns those of the given user ids whose identity is verified. */
  .post('/verified', signedIn, (c) => {
    const { body } = c.var;
    if (!Array.isArray(body)) refuse(400, 'INVALID_IDS');
    const verified = state.accounts.filter(hasVerifiedIdentity);
    return c.json(verified.map(({ id }) => id).filter((id) => body.includes(id)));
  });
