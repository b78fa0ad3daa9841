import { WalletStore } from '@/stores/money/WalletStore';
import { FinancialApi } from './FinancialApi';

/** The latest ones, as the wallet's history tells them. Raises without an answer. */
export async function findPayouts() {
  const payouts = await WalletStore.findPayouts();
  if (!payouts) throw new Error('Nobody says which payouts there were');
  return payouts;
}

/** All that a payout is made of, as it stands now. */
export async function loadPayoutFacts() {
  const [account, bankAccount, balance, feeDetails, payouts] = await Promise.all([
    FinancialApi.getAccount(),
    FinancialApi.getBankAccount(),
    FinancialApi.getWalletBalance(),
    FinancialApi.getPayoutFeeDetails(),
    findPayouts(),
  ]);
  return {
    account,
    bankAccount,
    balance,
    feeDetails,
    /** The ids of the latest ones. */
    earlier: payouts.map(({ walletActivityId }) => walletActivityId),
  };
}

export type PayoutFacts = Awaited<ReturnType<typeof loadPayoutFacts>>;

const agreementOn = ({ bankAccount, balance, feeDetails, earlier }: PayoutFacts) =>
  JSON.stringify([bankAccount, balance.availableBalance, feeDetails, earlier]);

/** Whether somebody who has agreed to a payout on one would do so on the other. */
export const isSameAgreement = (one: PayoutFacts, other: PayoutFacts): boolean =>
  agreementOn(one) === agreementOn(other);
