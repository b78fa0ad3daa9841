import { Money } from '@/lib/Money';
import { TransactionRecord } from '@/services/pendingTransactions/TransactionRecord';
import { feeOf } from '@/stores/money/payoutLimits';
import { isPayoutOpen } from '@/stores/money/WalletActivity';
import { WalletStore } from '@/stores/money/WalletStore';
import { FinancialApi } from './FinancialApi';

/** What a payout keeps of the moment at which it was agreed on. */
export interface PayoutDetails {
  /** The ids of the payouts that there were. */
  earlier: readonly number[];
}

/** How the service calls a payout that has arrived: where it is asked for the payout itself, and in the wallet's history. */
export const hasArrived = (status: string | undefined): boolean =>
  status === 'SUCCESS' || status === 'SETTLED';

/** Whether the money of a payout is out of the wallet. */
export const hasLeft = (status: string | undefined): boolean => isPayoutOpen(status) || hasArrived(status);

/** The latest ones, as the wallet's history tells them. Raises without an answer. */
export async function findPayouts() {
  const payouts = await WalletStore.findPayouts();
  if (!payouts) throw new Error('Nobody says which payouts there were');
  // One of which nobody says how it stands has left the wallet all the same.
  return payouts.map((payout) => ({ ...payout, status: payout.status ?? 'SETTLED' }));
}

/**
 * What a payout is for: to follow the one before, so that it needn't wait for the bank. While nobody knows whether the
 * service has that one, another press is about the same.
 */
function matterAfter(latest: number | undefined): string {
  const open = TransactionRecord.all.find(
    ({ kind, stage, hasSuccessor }) => kind === 'payout' && stage !== 'underway' && !hasSuccessor,
  );
  return open?.matter ?? String(latest ?? '');
}

/** All that a payout is made of, as it stands now. */
export async function loadPayoutFacts() {
  const [account, bankAccount, balance, feeDetails, payouts] = await Promise.all([
    FinancialApi.getAccount(),
    FinancialApi.getBankAccount(),
    FinancialApi.getWalletBalance(),
    FinancialApi.getPayoutFeeDetails(),
    findPayouts(),
    // A page that has just been loaded doesn't know yet what was begun before.
    TransactionRecord.read(),
  ]);
  /** The ids of the latest ones. */
  const earlier = payouts.map(({ walletActivityId }) => walletActivityId);
  return { account, bankAccount, balance, feeDetails, earlier, matter: matterAfter(earlier[0]) };
}

export type PayoutFacts = Awaited<ReturnType<typeof loadPayoutFacts>>;

/** Of a payout in cents that is agreed on with these facts. */
export const termsOf = (
  amount: number,
  { account, bankAccount, feeDetails, earlier, matter }: PayoutFacts,
) => ({
  matter,
  amount: Money.of(amount / 100, account.currency),
  arriving: Money.of((amount - feeOf(amount, feeDetails)) / 100, account.currency),
  means: bankAccount?.last4 ?? '',
  details: { earlier },
});

const agreementOn = ({ bankAccount, balance, feeDetails, earlier, matter }: PayoutFacts) =>
  JSON.stringify([bankAccount, balance.availableBalance, feeDetails, earlier, matter]);

/** Whether somebody who has agreed to a payout on one would do so on the other. */
export const isSameAgreement = (one: PayoutFacts, other: PayoutFacts): boolean =>
  agreementOn(one) === agreementOn(other);
