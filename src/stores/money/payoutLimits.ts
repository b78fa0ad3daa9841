import { centsOrZero } from '@/lib/Money';
import type { PayoutFeeDetails } from './PayoutAccountStore';

const MIN_ABOVE_FEE = 100;

/** Minimum payout, which has to exceed the fee. All amounts in this file are in cents. */
export const minPayout = (fee: PayoutFeeDetails | undefined): number =>
  centsOrZero(fee?.feeAmount) + MIN_ABOVE_FEE;

export const feeOf = (amount: number, fee: PayoutFeeDetails | undefined): number =>
  amount <= centsOrZero(fee?.feeThreshold) ? centsOrZero(fee?.feeAmount) : 0;

/** Higher minimum for Latin America, where transfers are expensive. */
export const MIN_LATAM_PAYOUT = 2500;
