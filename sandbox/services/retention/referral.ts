import { type Context, Hono } from 'hono';
import type { Env } from '../../http.ts';
import { currencyOf, money } from '../../money/money.ts';
import { MAX_REWARDS, referralRewardsOf, rewardsOf } from '../../money/referralRewards.ts';
import { pageOf } from '../../paging.ts';
import { matches } from '../../plainText.ts';
import { REFERRAL_REWARD, referralCodeOf } from '../../promoCodes.ts';
import type { Account } from '../../seeds/accounts.ts';
import { DAY } from '../../seeds/time.ts';
import { fullName } from '../../shapes/people.ts';
import { pictureOf } from '../../shapes/pictures.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { trustOf } from '../../world/missions.ts';

const DAYS: Record<string, number> = { WEEKLY: 7, MONTHLY: 30, YEARLY: 365 };

const rewardCountOf = (account: Account, status: string) =>
  rewardsOf(account).filter(({ promoStatus }) => promoStatus === status).length;

const rewardTotalOf = (account: Account, status: string) =>
  money(REFERRAL_REWARD * Math.min(rewardCountOf(account, status), MAX_REWARDS), currencyOf(account));

const page = <Row>(c: Context, rows: Row[]): Row[] => pageOf(c, rows, 10);

const friendsOf = (account: Account, search?: string) =>
  rewardsOf(account)
    .filter(({ friend }) => matches(fullName(friend), search))
    .map(({ friend, amount, promoStatus, activationDate }) => ({
      id: friend.id,
      name: friend.name,
      surname: friend.surname,
      avatar: pictureOf(friend),
      trust: trustOf(friend),
      promoStatus,
      activationDate,
      // No reward for friends who haven't paid a share yet or got it refunded.
      amount: ['EARNED', 'REDEEMABLE'].includes(promoStatus) ? amount : null,
    }));

const summaryOf = (account: Account) => ({
  promoAmount: money(REFERRAL_REWARD, currencyOf(account)),
  activatedUsers: Math.min(rewardCountOf(account, 'EARNED'), MAX_REWARDS),
  maxActivations: MAX_REWARDS,
});

export const referral = new Hono<Env>()
  .get('/referral_promo/isReferrerIdValid/:id', (c) =>
    c.json(state.accounts.some(({ id }) => String(id) === c.req.param('id'))),
  )

  .get('/referral_promo/referralProgram', signedIn, (c) => c.json(summaryOf(c.var.account)))

  .get('/referral_promo/referralPage', signedIn, (c) => {
    const { account } = c.var;
    return c.json({
      code: referralCodeOf(account),
      earned: rewardTotalOf(account, 'EARNED'),
      pending: rewardTotalOf(account, 'REDEEMABLE'),
      maxPromoBalance: money(REFERRAL_REWARD * MAX_REWARDS, currencyOf(account)),
      ...summaryOf(account),
    });
  })

  .get('/referral_promo/activatedUsers', signedIn, (c) => c.json(page(c, friendsOf(c.var.account))))
  .get('/referral_promo/searchInActivatedUsers', signedIn, (c) =>
    c.json(page(c, friendsOf(c.var.account, c.req.query('q')))),
  )

  .get('/referral_promo/getLeaderboardInfo', signedIn, (c) => {
    const since = Date.now() - (DAYS[c.req.query('timeFrame') ?? ''] ?? 30) * DAY;
    // Scores have no currency, so users compete only with users of the same currency.
    const rivals = state.accounts.filter(
      (account) =>
        currencyOf(account) === currencyOf(c.var.account) &&
        state.referrals.some(({ referrerId }) => referrerId === account.id),
    );
    const rows = rivals
      .map((rival) => {
        const earned = referralRewardsOf(rival).filter(({ at }) => Date.parse(at) >= since);
        const { id, name, surname } = rival;
        return {
          userId: id,
          name,
          surname,
          urlImage: pictureOf(rival),
          trust: trustOf(rival),
          score: (earned.length * REFERRAL_REWARD) / 100,
        };
      })
      .filter(({ score }) => score > 0)
      .sort((a, b) => b.score - a.score)
      .map((row, rank) => ({ ...row, rank }));
    return c.json({ rows: page(c, rows) });
  });
