import { inCents, type MoneyLike } from '@/lib/Money';
import type { PayoutFeeDetails } from './PayoutAccountStore';

const LEAST_ABOVE_FEE = 100;

const centsOf = (amount: MoneyLike | null | undefined): number => (amount ? inCents(amount) : 0);

/** What can be withdrawn at least: something has to arrive. In cents, as all below. */
export const leastPayout = (fee: Partial<PayoutFeeDetails> | undefined): number =>
  centsOf(fee?.feeAmount) + LEAST_ABOVE_FEE;

/** What a payout costs. */
export const feeOf = (amount: number, fee: Partial<PayoutFeeDetails> | undefined): number =>
  amount <= centsOf(fee?.feeThreshold) ? centsOf(fee?.feeAmount) : 0;
