import { isCurrency, Money } from '@/lib/Money';
import { TransactionRecord } from '@/services/pendingTransactions/TransactionRecord';
import { feeOf } from '@/stores/money/payoutLimits';
import { isPayoutPending } from '@/stores/money/WalletActivity';
import { WalletStore } from '@/stores/money/WalletStore';
import { FinancialApi } from './FinancialApi';

/** Data stored with a payout when the user confirms it. */
export interface PayoutDetails {
  /** IDs of the payouts before this one. */
  earlier: readonly number[];
}

/** The payout's status request returns `SUCCESS`, the wallet's history `SETTLED`. */
export const hasArrived = (status: string | undefined): boolean =>
  status === 'SUCCESS' || status === 'SETTLED';

export const hasLeftWallet = (status: string | undefined): boolean =>
  isPayoutPending(status) || hasArrived(status);

/** Loads the latest payouts from the wallet's history. Rejects if they can't be loaded. */
export async function loadPayouts() {
  const payouts = await WalletStore.findPayouts();
  if (!payouts) throw new Error("Can't load the payouts");
  // A payout without a status has left the wallet, too.
  return payouts.map((payout) => ({ ...payout, status: payout.status ?? 'SETTLED' }));
}

/**
 * Returns the `matter` of the next payout. Only one payout per `matter` can be in progress.
 * Usually it is the id of the latest payout, so it changes with each payout. It stays the same while it is
 * unknown whether the service has received the latest one.
 */
function nextMatter(latest: number | undefined): string {
  const openPayout = TransactionRecord.all.find(
    ({ kind, stage, hasSuccessor }) => kind === 'payout' && stage !== 'underway' && !hasSuccessor,
  );
  return openPayout?.matter ?? String(latest ?? '');
}

/** Loads the current data of the payout page. */
export async function loadPayoutFacts() {
  const [account, bankAccount, balance, feeDetails, payouts] = await Promise.all([
    FinancialApi.getAccount(),
    FinancialApi.getBankAccount(),
    FinancialApi.getWalletBalance(),
    FinancialApi.getPayoutFeeDetails(),
    loadPayouts(),
    // After a page load, the record is empty until it is read.
    TransactionRecord.read(),
  ]);
  const { currency } = balance.availableBalance ?? {};
  // The page would show the amount in euros, and order that many.
  if (currency && !isCurrency(currency)) throw new Error(`Unknown currency: ${currency}`);
  const earlier = payouts.map(({ walletActivityId }) => walletActivityId);
  return { account, bankAccount, balance, feeDetails, earlier, matter: nextMatter(earlier[0]) };
}

export type PayoutFacts = Awaited<ReturnType<typeof loadPayoutFacts>>;

/** Terms of a payout of `amount` cents. */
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

const agreementKeyOf = ({ bankAccount, balance, feeDetails, earlier, matter }: PayoutFacts) =>
  JSON.stringify([bankAccount, balance.availableBalance, feeDetails, earlier, matter]);

/** Whether everything that the user has agreed to is unchanged. */
export const isSameAgreement = (one: PayoutFacts, other: PayoutFacts): boolean =>
  agreementKeyOf(one) === agreementKeyOf(other);
