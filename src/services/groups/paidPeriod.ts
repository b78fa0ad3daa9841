import type { Configurations } from '../records';
import type { PostDetails } from './Group';
import { isExperience } from './isExperience';
import type { Timeframe } from './postFormRules';

/** How often a price is paid. */
export type PaidPeriod = Timeframe | 'once';

/** Live lessons are paid once for all, whatever their record says. */
export function paidPeriod(
  { id, frequency }: Pick<PostDetails, 'id' | 'frequency'>,
  configurations: Configurations | null | undefined,
): PaidPeriod {
  if (isExperience(id, configurations)) return 'once';
  return frequency === 'annual' ? 'annual' : 'monthly';
}
