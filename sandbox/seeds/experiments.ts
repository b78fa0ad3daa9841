/*
 * Assigns variant A of each experiment by default, and other variants to single accounts.
 */
import { shopperVariants } from './shoppers.ts';

/**
 * The order counts in `variants`: shopper entries replace those above them for the same account,
 * but not the one below.
 */
export const experimentSeeds = () => ({
  experiments: {
    MF_NETWORK_DESKTOP: 'A',
    MV_STORE: 'A',
    REFERRAL_EXPERIMENT: 'A',
    EXPERIENCE_POC: 'A',
    PROOFS: 'A',
  } as Record<string, string>,
  /** Variants of single accounts, which override the defaults. */
  variants: {
    200112: { MF_NETWORK_DESKTOP: 'B' },
    200113: { PROOFS: 'B' },
    200146: { EXPERIENCE_POC: 'B' },
    200145: { MV_STORE: 'B' },
    200114: { PROOFS: 'C' },
    ...shopperVariants(),
    200192: { REFERRAL_EXPERIMENT: 'B' },
  } as Record<number, Record<string, string>>,
});
