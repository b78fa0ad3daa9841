/*
 * Calculates the wallet balance, the transaction history and the savings of an account from the
 * ledger. Nothing here is stored: each call goes through the transactions again, and for the
 * balance and the history it adds the referral rewards. Amounts are numbers of cents until `money`
 * converts them for a response. The balance and the history interpret the same transactions
 * separately, so a new kind of transaction needs a case in `balanceChange` and one in `rowsOf`.
 */
import type { Account } from '../seeds/accounts.ts';
import type { Charge, Order, Payout, Refund, Reward, Transaction } from '../seeds/money.ts';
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
const allTransactions = (account: Pick<Account, 'id'>): Transaction[] => [
  ...state.ledger,
  ...referralRewardsOf(account),
];

/** Change of the wallet balance of account `id` by the transaction, in cents. */
function balanceChange(transaction: Transaction, id: number): number {
  // A charge concerns the wallet of the owner, who gets the price without the member's fee. The
  // member's wallet doesn't change. Once the refund is completed, the charge counts 0, so no
  // opposite entry is needed.
  if (transaction.kind === 'charge')
    return transaction.ownerId === id && transaction.refund?.status !== 'REFUNDED' ? transaction.price : 0;
  // Has to follow the case of charges, where `accountId` is the member and not the owner who
  // receives the money.
  if (transaction.accountId !== id) return 0;
  switch (transaction.kind) {
    case 'reward':
      return transaction.amount;
    case 'payout':
      // A payout counts from the moment it is in the ledger, and its amount includes the fee. If
      // it fails, it counts 0, which gives the money back to the wallet.
      return transaction.status === 'FAILED' ? 0 : -transaction.amount;
    // Orders with `last4` were paid by card.
    case 'order':
      // An order of 299 paid from the wallet changes the balance by -299, the same order paid by
      // card by 0.
      return transaction.last4 ? 0 : -transaction.amount;
    // Refunds go to the card.
    case 'refund':
      return 0;
  }
}

/** Wallet balance in cents. `blocked` is the part that members can still claim back. */
export function balanceOf(account: Pick<Account, 'id'>): { available: number; blocked: number } {
  const balance = { available: 0, blocked: 0 };
  for (const transaction of allTransactions(account)) {
    // Only charges can be blocked. As this is evaluated at each call, a share moves from `blocked`
    // to `available` as soon as `isBlocked` turns false, without any change to the ledger.
    const part = transaction.kind === 'charge' && isBlocked(transaction) ? 'blocked' : 'available';
    balance[part] += balanceChange(transaction, account.id);
  }
  return balance;
}

const nameOf = (id: number): string => fullName(findAccount(id));

/**
 * Only what `rowOf` needs, so that `promoRow` can supply these fields for a promo token, which
 * isn't a transaction.
 */
type TransactionFields = Pick<Transaction, 'id' | 'at' | 'groupId' | 'currency' | 'amount' | 'last4'>;

/** Fields that all history rows share. `shareRow` overrides the amounts, as charges can have discounts. */
function rowOf({ id, at, groupId, currency, amount, last4 }: TransactionFields, fee = 0) {
  // `amount` is the total including the fee: 1000 with a fee of 50 gives 950 as `amountNoFee` and
  // 1000 as `totAmount`.
  const zero = money(0, currency);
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
    promoDiscount: zero,
    feeDiscount: zero,
    promoTag: null as string | null,
    promoTagFee: null as string | null,
    canRefund: false,
  };
}

/** A share payment has two rows: one for the member, one for the owner. */
function shareRow(charge: Charge, isOwner: boolean) {
  // Here the fee comes on top of the price: 400 and a fee of 50 give a `totAmount` of 450.
  // `totAmountWithDiscount` isn't overridden and remains the charge's own `amount`.
  const { currency, price, fee, refund } = charge;
  // Only the owner sees that the money is blocked; for the member, the payment is settled. If
  // there is a refund, its status replaces both.
  const paymentStatus = isOwner && isBlocked(charge) ? 'BLOCKED' : 'SETTLED';
  // A refund that isn't completed leaves the owner's row positive, in line with `balanceChange`.
  // After completion, the owner's sign is `none`, while the member's row stays negative, because
  // the member gets a separate row for the refund.
  const isRefunded = refund?.status === 'REFUNDED';
  return {
    ...rowOf(charge),
    type: 'PAYMENT',
    subType: isOwner ? 'RECEIVED' : 'SENT',
    status: refund?.status ?? paymentStatus,
    commitTime: paymentStatus === 'BLOCKED' && !refund ? new Date(blockedUntil(charge)).toISOString() : null,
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

/**
 * Passes the fee to `rowOf`, which deducts it from the amount to get what arrives at the bank. A
 * failed payout has no sign, as it doesn't change the balance either.
 */
const payoutRow = (payout: Payout) => ({
  ...rowOf(payout, payout.fee),
  type: 'PAYOUT',
  subType: payout.isAutomatic ? 'AUTOMATIC' : null,
  status: payout.status,
  moneySign: payout.status === 'FAILED' ? 'none' : 'negative',
});

/**
 * Negative for card payments too, although only orders paid from the wallet reduce its balance.
 * `last4` from `rowOf` shows the difference.
 */
const orderRow = (order: Order) => ({
  ...rowOf(order),
  type: 'PAYMENT',
  subType: order.subType,
  status: 'SETTLED',
  username: 'Mivelo',
  moneySign: 'negative',
});

/**
 * A reward for a friend names that friend. Any other reward shows its promo tag and repeats the
 * amount as the discount.
 */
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

/**
 * Union of what the row functions return, so a changed field in one of them reaches the callers'
 * types without a second definition.
 */
type HistoryRow = ReturnType<
  typeof shareRow | typeof refundRow | typeof payoutRow | typeof orderRow | typeof rewardRow | typeof promoRow
>;

/**
 * Returns the transaction as the account sees it, or an empty list if it isn't involved. For a
 * charge, the member and the owner get different rows, so both roles are checked separately.
 */
function rowsOf(transaction: Transaction, id: number): HistoryRow[] {
  if (transaction.kind === 'charge') {
    return [
      ...(transaction.accountId === id ? [shareRow(transaction, false)] : []),
      ...(transaction.ownerId === id ? [shareRow(transaction, true)] : []),
    ];
  }
  if (transaction.accountId !== id) return [];
  switch (transaction.kind) {
    case 'refund':
      return [refundRow(transaction)];
    case 'payout':
      return [payoutRow(transaction)];
    case 'order':
      return [orderRow(transaction)];
    case 'reward':
      return [rewardRow(transaction)];
  }
}

export function historyOf(account: Pick<Account, 'id'>): HistoryRow[] {
  const { id } = account;
  const rows = allTransactions(account).flatMap((one) => rowsOf(one, id));
  // Tokens with another status, or without an amount to show, are left out.
  const promotions = state.promoTokens.filter(
    (token) => token.accountId === id && ['ACTIVE', 'USED'].includes(token.status) && hasAmount(token),
  );
  // Newest first. The dates are compared as text, which matches their order in time as long as
  // they share one ISO format. `sort` works on the new array, so the ledger keeps its order.
  return [...rows, ...promotions.map(promoRow)].sort((a, b) => b.creationDate.localeCompare(a.creationDate));
}

/**
 * Money saved by sharing: for owners the shares they receive, for members the difference between the whole
 * subscription and their share.
 */
export function savingsOf(account: Account) {
  // Shares that were paid back saved nobody anything. Refunds still under way count as shares
  // until they are completed.
  const shares = transactionsOf('charge').filter((one) => one.refund?.status !== 'REFUNDED');
  const savings = shares.map(({ accountId, ownerId, groupId, price, amount }) => {
    // Comes before the check for lessons, so owners of such groups have their income counted,
    // while members of them save 0.
    if (ownerId === account.id) return price;
    const { totalSlots, lessons } = findGroup(groupId);
    // The whole subscription is one share more than the group has slots. With 4 slots, a price of
    // 300 and 350 paid including the fee, the member saves 300 × 5 - 350 = 1150 cents.
    return accountId === account.id && !lessons ? price * (totalSlots + 1) - amount : 0;
  });
  return money(sum(savings), currencyOf(account));
}
