import type { Account } from '../seeds/accounts.ts';
import type { Charge, Movement, Order, Payout, Refund, Reward } from '../seeds/money.ts';
import type { PromoToken } from '../seeds/promotions.ts';
import { fullName } from '../shapes/people.ts';
import { state } from '../state.ts';
import { findAccount, findGroup } from '../world/find.ts';
import { transactionsOf } from './ledger.ts';
import { centsOf, currencyOf, money } from './money.ts';
import { referralRewardsOf } from './referralRewards.ts';
import { blockedUntil, canRefund, isBlocked } from './refunds.ts';
import { hasAmount } from './secondGroup.ts';

const sum = (amounts: number[]): number => amounts.reduce((total, one) => total + one, 0);

/** The ledger, and the account's referral rewards, which aren't stored. */
const allMovements = (account: Pick<Account, 'id'>): Movement[] => [
  ...state.ledger,
  ...referralRewardsOf(account),
];

/** Effect of a movement on the wallet balance of account `id`, in cents. */
function balanceChange(one: Movement, id: number): number {
  if (one.kind === 'charge') return one.ownerId === id && one.refund?.status !== 'REFUNDED' ? one.price : 0;
  if (one.accountId !== id) return 0;
  switch (one.kind) {
    case 'reward':
      return one.amount;
    case 'payout':
      return one.status === 'FAILED' ? 0 : -one.amount;
    case 'order':
      return one.last4 ? 0 : -one.amount;
    // Refunds go to the card.
    case 'refund':
      return 0;
  }
}

/** Wallet balance in cents. `blocked` is the part that members can still claim back. */
export function balanceOf(account: Pick<Account, 'id'>): { available: number; blocked: number } {
  const balance = { available: 0, blocked: 0 };
  for (const one of allMovements(account)) {
    const part = one.kind === 'charge' && isBlocked(one) ? 'blocked' : 'available';
    balance[part] += balanceChange(one, account.id);
  }
  return balance;
}

const nameOf = (id: number): string => fullName(findAccount(id));

type Moved = Pick<Movement, 'id' | 'at' | 'groupId' | 'currency' | 'amount' | 'last4'>;

/** Fields that all history rows share. `shareRow` replaces the amounts of payments with discounts. */
function rowOf({ id, at, groupId, currency, amount, last4 }: Moved, fee = 0) {
  const none = money(0, currency);
  return {
    walletActivityId: id,
    parentTransactionId: id,
    subType: null as string | null,
    creationDate: at,
    commitTime: null as string | null,
    postId: groupId,
    postTitle: groupId ? findGroup(groupId).title : null,
    last4,
    otherFullName: null as string | null,
    username: null as string | null,
    amountNoFee: money(amount - fee, currency),
    fee: money(fee, currency),
    totAmount: money(amount, currency),
    totAmountWithDiscount: money(amount, currency),
    promoDiscount: none,
    feeDiscount: none,
    promoTag: null as string | null,
    promoTagFee: null as string | null,
    canRefund: false,
  };
}

/** A share payment has two rows: one for the member, one for the owner. */
function shareRow(charge: Charge, isOwner: boolean) {
  const { currency, price, fee, refund } = charge;
  const settled = isOwner && isBlocked(charge) ? 'BLOCKED' : 'SETTLED';
  const isRefunded = refund?.status === 'REFUNDED';
  return {
    ...rowOf(charge),
    type: 'PAYMENT',
    subType: isOwner ? 'RECEIVED' : 'SENT',
    status: refund?.status ?? settled,
    commitTime: settled === 'BLOCKED' && !refund ? new Date(blockedUntil(charge)).toISOString() : null,
    last4: isOwner ? null : charge.last4,
    otherFullName: nameOf(isOwner ? charge.accountId : charge.ownerId),
    moneySign: isOwner && isRefunded ? 'none' : isOwner ? 'positive' : 'negative',
    amountNoFee: money(price, currency),
    fee: money(fee, currency),
    totAmount: money(price + fee, currency),
    ...(!isOwner && {
      promoDiscount: money(charge.discount, currency),
      feeDiscount: money(charge.feeDiscount, currency),
      promoTag: charge.promoTag,
      promoTagFee: charge.promoTagFee,
      canRefund: canRefund(charge),
    }),
  };
}

const refundRow = (refund: Refund) => ({
  ...rowOf(refund),
  type: 'REFUND',
  status: null,
  moneySign: 'positive',
});

const payoutRow = (payout: Payout) => ({
  ...rowOf(payout, payout.fee),
  type: 'PAYOUT',
  subType: payout.isAutomatic ? 'AUTOMATIC' : null,
  status: payout.status,
  moneySign: payout.status === 'FAILED' ? 'none' : 'negative',
});

const orderRow = (order: Order) => ({
  ...rowOf(order),
  type: 'PAYMENT',
  subType: order.subType,
  status: 'SETTLED',
  username: 'Mivelo',
  moneySign: 'negative',
});

const rewardRow = (reward: Reward) => ({
  ...rowOf(reward),
  type: 'PROMO',
  subType: 'RECEIVED',
  status: 'SETTLED',
  moneySign: 'positive',
  ...(reward.friendId
    ? { otherFullName: nameOf(reward.friendId) }
    : {
        username: 'Mivelo',
        promoTag: reward.promoTag,
        promoDiscount: money(reward.amount, reward.currency),
      }),
});

/** Promo tokens are listed in the history, although they move no money. */
const promoRow = ({ userPromotionId: id, amount, status, createdAt: at }: PromoToken) => ({
  ...rowOf({ id, at, groupId: null, last4: null, currency: amount.currency, amount: centsOf(amount) }),
  type: 'PROMO',
  status,
  moneySign: 'none',
});

type HistoryRow = ReturnType<
  typeof shareRow | typeof refundRow | typeof payoutRow | typeof orderRow | typeof rewardRow | typeof promoRow
>;

function rowsOf(one: Movement, id: number): HistoryRow[] {
  if (one.kind === 'charge') {
    return [
      ...(one.accountId === id ? [shareRow(one, false)] : []),
      ...(one.ownerId === id ? [shareRow(one, true)] : []),
    ];
  }
  if (one.accountId !== id) return [];
  switch (one.kind) {
    case 'refund':
      return [refundRow(one)];
    case 'payout':
      return [payoutRow(one)];
    case 'order':
      return [orderRow(one)];
    case 'reward':
      return [rewardRow(one)];
  }
}

export function historyOf(account: Pick<Account, 'id'>): HistoryRow[] {
  const { id } = account;
  const rows = allMovements(account).flatMap((one) => rowsOf(one, id));
  const promotions = state.promoTokens.filter(
    (one) => one.accountId === id && ['ACTIVE', 'USED'].includes(one.status) && hasAmount(one),
  );
  return [...rows, ...promotions.map(promoRow)].sort((a, b) => b.creationDate.localeCompare(a.creationDate));
}

/**
 * Money saved by sharing: for owners the shares they receive, for members the difference between the whole
 * subscription and their share.
 */
export function savingsOf(account: Account) {
  const shares = transactionsOf('charge').filter((one) => one.refund?.status !== 'REFUNDED');
  const saved = shares.map(({ accountId, ownerId, groupId, price, amount }) => {
    if (ownerId === account.id) return price;
    const { totalSlots, lessons } = findGroup(groupId);
    return accountId === account.id && !lessons ? price * (totalSlots + 1) - amount : 0;
  });
  return money(sum(saved), currencyOf(account));
}
