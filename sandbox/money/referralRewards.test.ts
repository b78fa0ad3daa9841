import { expect, it } from 'vitest';
import { useSandbox } from '../testing/useSandbox.ts';
import { findAccount } from '../world/find.ts';
import { promoHistoryOf } from './promoHistory.ts';
import { referralRewardsOf, rewardsOf } from './referralRewards.ts';
import { balanceOf, historyOf } from './wallet.ts';

const sandbox = useSandbox();

const inviter = () =>
  sandbox.state.accounts.find(({ email }) => email === 'inviter@mivelo.test') ?? findAccount(0);
const countsOf = (states: string[]) =>
  Object.fromEntries(states.map((one) => [one, states.filter((other) => other === one).length]));

it('pays rewards once the friend’s payment can no longer be refunded', async () => {
  const account = inviter();
  expect(countsOf(rewardsOf(account).map(({ promoStatus }) => promoStatus))).toEqual({
    EARNED: 3,
    REDEEMABLE: 2,
    PENDING: 2,
    REFUNDED: 1,
  });
  expect(countsOf(promoHistoryOf(account).map(({ status }) => status))).toEqual({
    used: 3,
    pending: 4,
    refunded: 1,
  });

  const { available } = balanceOf(account);
  const redeemableReward = rewardsOf(account).find(({ promoStatus }) => promoStatus === 'REDEEMABLE');
  const friendId = redeemableReward?.friend.id;
  const endWaitingPeriod = () =>
    fetch('/_sandbox/api/rewards', { method: 'POST', body: JSON.stringify({ friendId }) });
  expect([(await endWaitingPeriod()).status, (await endWaitingPeriod()).status]).toEqual([200, 404]);
  expect(balanceOf(account).available - available).toBe(250);
  expect(historyOf(account)[0]).toMatchObject({ type: 'PROMO', status: 'SETTLED', moneySign: 'positive' });
});

it.each([
  ['GB', 'GBP'],
  ['it', 'EUR'],
])(
  'gives a friend in %s a voucher in %s, whatever the referrer’s currency',
  async (marketCountry, currency) => {
    const query = new URLSearchParams({ promoCode: 'IRENE-191', marketCountry });
    const response = await fetch(`/mv-retention/retention/isValidPromoCode?${query}`);
    expect(await response.json()).toMatchObject({ isValid: true, amount: { value: 2.5, currency } });
  },
);

it('limits the number of rewards per referrer', () => {
  const { id } = inviter();
  const earnedAt = new Date().toISOString();
  const others = sandbox.state.accounts.filter((one) => one.id > 211_000).slice(0, 30);
  sandbox.state.referrals = others.map((one) => ({ referrerId: id, accountId: one.id, earnedAt }));
  expect(referralRewardsOf({ id })).toHaveLength(20);
});
