import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../http.ts';
import { rewardsOf } from '../money/referralRewards.ts';
import { refuse } from '../refuse.ts';
import { fullName } from '../shapes/people.ts';
import { state } from '../state.ts';
import { findAccount } from '../world/find.ts';
import { addFullDays } from '../world/freeMonths.ts';

const redeemableRewards = () =>
  [...new Set(state.referrals.map(({ referrerId }) => referrerId))].flatMap((id) =>
    rewardsOf({ id })
      .filter(({ promoStatus }) => promoStatus === 'REDEEMABLE')
      .map(({ friend, activationDate }) => ({
        friendId: friend.id,
        friend: fullName(friend),
        email: findAccount(id).email,
        activationDate,
      })),
  );

export const rewardControl = new Hono<Env>()
  .get('/rewards', (c) => c.json(redeemableRewards()))
  .post('/rewards', async (c) => {
    const { friendId } = fieldsOf<{ friendId: number }>(await c.req.json());
    if (!redeemableRewards().some((one) => one.friendId === friendId))
      refuse(404, 'No reward waits for that friend');
    const referral = state.referrals.find(({ accountId }) => accountId === friendId);
    if (referral) referral.earnedAt = new Date().toISOString();
    return emptyResponse(c);
  })
  /** Simulates passing days for groups with the promotion “Free for you”. */
  .post('/days', async (c) => {
    const { days = 0 } = fieldsOf<{ days: number }>(await c.req.json());
    if (!Number.isInteger(days) || days < 1) refuse(400, 'Only whole days pass');
    return c.json({ groups: addFullDays(days) });
  });
