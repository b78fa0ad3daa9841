import { type Context, Hono } from 'hono';
import type { Env } from '../../env.ts';
import { movementsOf } from '../../money/ledger.ts';
import { currencyOf, money } from '../../money/money.ts';
import { heldUntil } from '../../money/refunds.ts';
import { REFERRAL_REWARD, referralCodeOf } from '../../promoCodes.ts';
import type { Account } from '../../seeds/accounts.ts';
import type { Referral } from '../../seeds/promotions.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { findAccount } from '../../world/find.ts';
import { trustOf } from '../../world/missions.ts';

const MOST_REWARDS = 20;

const DAYS: Record<string, number> = { WEEKLY: 7, MONTHLY: 30, YEARLY: 365 };

/** A reward is earned with the first share that the invited friend pays and keeps. */
function rewardOf({ accountId }: Referral) {
  const shares = movementsOf('charge').filter((one) => one.accountId === accountId);
  const kept = shares.find(({ refund }) => refund?.status !== 'REFUNDED');
  if (!kept) return { promoStatus: shares.length ? 'REFUNDED' : 'PENDING', activationDate: null };
  const activationDate = new Date(heldUntil(kept)).toISOString();
  return { promoStatus: heldUntil(kept) > Date.now() ? 'REDEEMABLE' : 'EARNED', activationDate };
}

const referralsOf = ({ id }: Pick<Account, 'id'>) =>
  state.referrals
    .filter(({ referrerId }) => referrerId === id)
    .map((one) => ({ friend: findAccount(one.accountId), ...rewardOf(one) }));

const worthOf = (account: Account, status: string) =>
  money(
    REFERRAL_REWARD * referralsOf(account).filter(({ promoStatus }) => promoStatus === status).length,
    currencyOf(account),
  );

function page<Row>(c: Context, rows: Row[]): Row[] {
  const size = Number(c.req.query('size') ?? 10);
  const start = Number(c.req.query('page') ?? 0) * size;
  return rows.slice(start, start + size);
}

const friendsOf = (account: Account, search = '') =>
  referralsOf(account)
    .filter(({ friend }) => `${friend.name} ${friend.surname}`.toLowerCase().includes(search.toLowerCase()))
    .map(({ friend, ...reward }) => ({
      id: friend.id,
      name: friend.name,
      surname: friend.surname,
      avatar: friend.image,
      trust: trustOf(friend),
      amount: money(REFERRAL_REWARD, currencyOf(account)),
      ...reward,
    }));

const summaryOf = (account: Account) => ({
  promoAmount: money(REFERRAL_REWARD, currencyOf(account)),
  activatedUsers: referralsOf(account).filter(({ promoStatus }) => promoStatus === 'EARNED').length,
  maxActivations: MOST_REWARDS,
});

/** Who brings friends along is rewarded. */
export const referral = new Hono<Env>()
  .get('/referral_promo/isReferrerIdValid/:id', (c) =>
    c.json(state.accounts.some(({ id }) => String(id) === c.req.param('id'))),
  )

  .get('/referral_promo/referralProgram', signedIn, (c) => c.json(summaryOf(c.var.account)))

  .get('/referral_promo/referralPage', signedIn, (c) => {
    const { account } = c.var;
    return c.json({
      code: referralCodeOf(account),
      earned: worthOf(account, 'EARNED'),
      pending: worthOf(account, 'REDEEMABLE'),
      maxPromoBalance: money(REFERRAL_REWARD * MOST_REWARDS, currencyOf(account)),
      ...summaryOf(account),
    });
  })

  .get('/referral_promo/activatedUsers', signedIn, (c) => c.json(page(c, friendsOf(c.var.account))))
  .get('/referral_promo/searchInActivatedUsers', signedIn, (c) =>
    c.json(page(c, friendsOf(c.var.account, c.req.query('q')))),
  )

  .get('/referral_promo/getLeaderboardInfo', signedIn, (c) => {
    const since = Date.now() - (DAYS[c.req.query('timeFrame') ?? ''] ?? 30) * 24 * 60 * 60 * 1000;
    const rows = [...new Set(state.referrals.map(({ referrerId }) => referrerId))]
      .map((id) => {
        const earned = referralsOf({ id }).filter(
          ({ promoStatus, activationDate }) =>
            promoStatus === 'EARNED' && Date.parse(activationDate ?? '') >= since,
        );
        const friend = findAccount(id);
        const { name, surname, image } = friend;
        return {
          userId: id,
          name,
          surname,
          urlImage: image,
          trust: trustOf(friend),
          score: (earned.length * REFERRAL_REWARD) / 100,
        };
      })
      .filter(({ score }) => score > 0)
      .sort((a, b) => b.score - a.score)
      .map((row, rank) => ({ ...row, rank }));
    return c.json({ rows: page(c, rows) });
  });
