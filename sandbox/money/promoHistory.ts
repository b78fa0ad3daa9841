import type { Account } from '../seeds/accounts.ts';
import type { Money } from '../seeds/money.ts';
import type { PromoToken } from '../seeds/promotions.ts';
import { fullName } from '../shapes/people.ts';
import { state } from '../state.ts';
import { findGroup } from '../world/find.ts';
import { FREE_MONTHS_TAG, freeMonthAmount, stageOf } from '../world/freeMonths.ts';
import { transactionsOf } from './ledger.ts';
import { money } from './money.ts';
import { rewardsOf } from './referralRewards.ts';
import { hasAmount } from './secondGroup.ts';

/** Entry of the promotion history, as the app reads it. */
interface PromoRecord {
  promoTag: string;
  amount: Money;
  status: string;
  createdAt: string;
  updateAt: string | null;
  deletedAt: string | null;
  referrerFullName: string | null;
}

const recordOf = (token: PromoToken): PromoRecord => ({
  promoTag: token.promoTag,
  amount: token.amount,
  status: token.status.toLowerCase(),
  createdAt: token.createdAt,
  updateAt: token.updatedAt,
  deletedAt: token.status === 'INVALID' ? token.updatedAt : null,
  referrerFullName: token.referrerFullName,
});

/** Maps the stage of an unpaid "Free for you" month to its status in the history. */
const statuses: Record<string, string> = {
  banned: 'invalid',
  progress: 'progress',
  paused: 'paused',
};

/** The next month of each "Free for you" promotion that still has unpaid months. */
const nextMonths = ({ id }: Account): PromoRecord[] =>
  state.freeMonths
    .filter((one) => findGroup(one.groupId).ownerId === id && stageOf(one) !== 'expired')
    .map((promotion) => ({
      promoTag: FREE_MONTHS_TAG,
      amount: freeMonthAmount(promotion),
      status: statuses[stageOf(promotion)] ?? 'pending',
      createdAt: promotion.createdAt,
      updateAt: null,
      deletedAt: null,
      referrerFullName: null,
    }));

const paidRewards = ({ id }: Account): PromoRecord[] =>
  transactionsOf('reward')
    .filter(({ accountId }) => accountId === id)
    .map(({ promoTag, amount, currency, at }) => ({
      promoTag,
      amount: money(amount, currency),
      status: 'redeem',
      createdAt: at,
      updateAt: at,
      deletedAt: null,
      referrerFullName: null,
    }));

const referralStatuses = { PENDING: 'pending', REDEEMABLE: 'pending', EARNED: 'used', REFUNDED: 'refunded' };

/** Rewards for invited friends, dated by the friend's sign-up. */
const referralRecords = (account: Account): PromoRecord[] =>
  rewardsOf(account).map(({ friend, amount, promoStatus, activationDate }) => ({
    promoTag: 'viral_loop',
    amount,
    status: referralStatuses[promoStatus],
    createdAt: friend.createdAt,
    updateAt: promoStatus === 'EARNED' ? activationDate : null,
    deletedAt: null,
    referrerFullName: fullName(friend),
  }));

/** All promotions that the user has ever had. */
export const promoHistoryOf = (account: Account): PromoRecord[] => [
  ...state.promoTokens.filter((one) => one.accountId === account.id && hasAmount(one)).map(recordOf),
  ...nextMonths(account),
  ...paidRewards(account),
  ...referralRecords(account),
];
