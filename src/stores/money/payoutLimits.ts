import { centsOf } from '@/lib/Money';
import type { PayoutFeeDetails } from './PayoutAccountStore';

const LEAST_ABOVE_FEE = 100;

/** What can be withdrawn at least: something has to arrive. In cents, as all below. */
export const leastPayout = (fee: PayoutFeeDetails | undefined): number =>
  centsOf(fee?.feeAmount) + LEAST_ABOVE_FEE;

/** What a payout costs. */
export const feeOf = (amount: number, fee: PayoutFeeDetails | undefined): number =>
  amount <= centsOf(fee?.feeThreshold) ? centsOf(fee?.feeAmount) : 0;

/** Transfers to Latin America cost too much to send less. */
export const LEAST_TO_LATAM = 2500;
