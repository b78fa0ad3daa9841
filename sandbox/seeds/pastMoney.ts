/*
 * Reconstructs a payment history that fits the memberships. Each membership is expanded into its
 * charges, which are numbered and given a refund state where one is listed; the refunded ones then
 * produce a separate refund transaction. Payouts, orders and rewards are added under their own id
 * range before everything is sorted by time. Payment requests that are still open are built
 * separately.
 */
import type { Group, GroupRecords, Membership } from './groups.ts';
import type { Charge, Order, Payout, PayRequest, Refund, Transaction } from './money.ts';
import { pastRewards } from './offerStories.ts';
import { BRUNO, DINA, MARCO, SUBSCRIBER } from './personIds.ts';
import { INVITERS_GROUP, moneyStoryIds, storyIds } from './storyIds.ts';
import { DAY, daysAgo } from './time.ts';

/** Payments that a member must have made since joining the group. */
function sharesOf(group: Group, { accountId, joinedAt, expiresAt }: Membership): Omit<Charge, 'id'>[] {
  // Without a join date nothing was paid. Without an expiry, only a group with lessons counts, and
  // it gets a single charge.
  if (!joinedAt || !(expiresAt || group.lessons)) return [];
  const days = group.frequency === 'annual' ? 365 : 30;
  const start = Date.parse(joinedAt);
  // Rounding absorbs small differences and the minimum is one charge: 60 days at 30 per period
  // give 2, and 10 days give 1 instead of 0.
  const count = expiresAt ? Math.max(1, Math.round((Date.parse(expiresAt) - start) / (days * DAY))) : 1;
  // Charges start on the join date, one period apart. The last4 formula stays between 4000 and
  // 9999, so it has four digits: account 200_141 gives 6141.
  return Array.from({ length: count }, (_, index) => ({
    kind: 'charge',
    accountId,
    groupId: group.id,
    ownerId: group.ownerId,
    amount: group.price + group.fee,
    price: group.price,
    fee: group.fee,
    discount: 0,
    feeDiscount: 0,
    currency: group.currency,
    promoTag: null,
    promoTagFee: null,
    idempotencyId: `share-${group.id}-${accountId}-${index}`,
    at: new Date(start + index * days * DAY).toISOString(),
    last4: String(4000 + (accountId % 6000)),
    refund: null,
  }));
}

/**
 * groupId is null because these movements concern the wallet and not a group.
 */
const brunosWallet = { accountId: BRUNO, groupId: null, currency: 'EUR' };

/**
 * The index only makes the idempotency key unique. Overrides come last, so the automatic payout
 * can drop the fee to 0.
 */
const payout = (
  index: number,
  overrides: Partial<Payout> & Pick<Payout, 'amount' | 'at'>,
): Omit<Payout, 'id'> => ({
  kind: 'payout',
  ...brunosWallet,
  fee: 100,
  status: 'SETTLED',
  isAutomatic: false,
  last4: '7021',
  idempotencyId: `payout-${index}`,
  ...overrides,
});

/**
 * The key contains only the subtype, so a second order of the same subtype would share it.
 */
const order = (
  subType: Order['subType'],
  at: string,
  amount: number,
  last4: string | null,
): Omit<Order, 'id'> => ({
  kind: 'order',
  ...brunosWallet,
  subType,
  amount,
  at,
  last4,
  period: subType === 'INACTIVE_FEE' ? null : 'MONTHLY',
  idempotencyId: `order-${subType}`,
});

/** Other transactions. Nearly all are Bruno's, so that one history contains every type. */
const otherMovements = () => [
  payout(1, { amount: 700, at: daysAgo(95) }),
  payout(2, { amount: 500, at: daysAgo(62), status: 'FAILED' }),
  payout(3, { amount: 500, at: daysAgo(60), isAutomatic: true, fee: 0 }),
  payout(4, { amount: 300, at: daysAgo(1), status: 'BLOCKED' }),
  order('NO_FEE', daysAgo(50), 299, '4242'),
  order('DEDICATED_SUPPORT', daysAgo(33), 99, null),
  order('INACTIVE_FEE', daysAgo(130), 100, null),
  {
    ...order('AUTO_PAYOUT_FEATURE', daysAgo(40), 899, '4242'),
    accountId: SUBSCRIBER,
    period: 'ANNUAL' as const,
  },
];

/**
 * Keyed by group, but applied in pastMoney only to charges of Bruno and Dina. Other members of
 * these groups keep a null refund.
 */
const refunds: Record<number, Charge['refund']> = {
  [moneyStoryIds.refundPending]: {
    status: 'REFUND_PENDING',
    message: 'La password non funziona da tre giorni.',
    at: daysAgo(1),
  },
  [moneyStoryIds.refundDeclined]: {
    status: 'REFUND_DECLINED',
    message: 'Non mi serve più.',
    at: daysAgo(2),
  },
  [moneyStoryIds.refunded]: { status: 'REFUNDED', message: 'Mai ricevuto l’accesso.', at: daysAgo(30) },
  [INVITERS_GROUP]: { status: 'REFUNDED', message: 'Ho cambiato idea.', at: daysAgo(50) },
};

/**
 * Returns the price without the fee. Adding 10_000 to the charge id, 720_001 to 730_001, keeps
 * refunds between charges and other transactions while there are at most 10,000 charges.
 */
const refundOf = ({ id, accountId, groupId, price, currency, last4, refund }: Charge): Refund => ({
  kind: 'refund',
  id: id + 10_000,
  accountId,
  groupId,
  amount: price,
  currency,
  last4,
  at: refund?.at ?? '',
  idempotencyId: `refund-${id}`,
  chargeId: id,
});

/** All initial transactions, oldest first. */
export function pastMoney({
  groups,
  memberships,
}: Pick<GroupRecords, 'groups' | 'memberships'>): Transaction[] {
  // Charges must get their ids before refunds are derived, because a refund's id, key and chargeId
  // all come from the charge.
  const shares = memberships
    .flatMap((membership) => {
      const group = groups.find(({ id }) => id === membership.groupId);
      return group ? sharesOf(group, membership) : [];
    })
    .map((share, index) => ({
      ...share,
      id: 720_001 + index,
      refund: [BRUNO, DINA].includes(share.accountId) ? (refunds[share.groupId] ?? null) : null,
    }));
  // Pending and declined refunds stay a mark on the charge, as no money has moved.
  const refundTransactions = shares.filter(({ refund }) => refund?.status === 'REFUNDED').map(refundOf);
  const others = [...otherMovements(), ...pastRewards()].map((transaction, index) => ({
    ...transaction,
    id: 740_001 + index,
  }));
  // Comparing the times as text gives the right order because ISO times in one format sort
  // chronologically. Equal times keep the order of this array.
  return [...shares, ...refundTransactions, ...others].sort((a, b) => a.at.localeCompare(b.at));
}

/**
 * Both payments are Marco's: one waits for his confirmation and carries a client secret, the other
 * has been submitted and stays that way.
 */
export function openPayments(): PayRequest[] {
  const request = {
    accountId: MARCO,
    createdAt: daysAgo(0),
    errorCode: null,
    isAgreed: false,
  };
  return [
    {
      ...request,
      id: 'pay-to-confirm',
      groupId: storyIds.toConfirm,
      idempotencyId: 'seed-to-confirm',
      status: 'REQUIRES_ACTION',
      clientSecret: 'pi_seed_secret_seed',
      last4: '3184',
      course: { asksBank: true },
    },
    {
      ...request,
      id: 'pay-submitted',
      groupId: storyIds.submitted,
      idempotencyId: 'seed-submitted',
      status: 'SUBMITTED',
      clientSecret: null,
      last4: '5126',
      course: { waits: 'for ever' },
    },
  ];
}
