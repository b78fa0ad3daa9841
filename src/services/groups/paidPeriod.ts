import type { Configurations } from '../records';
import type { PostDetails } from './Group';
import { isExperience } from './isExperience';
import type { Timeframe } from './postFormRules';

export type PaidPeriod = Timeframe | 'once';

/** How often a group is paid. Live lessons are paid once, whatever their `frequency` is. */
export function paidPeriod(
  { id, frequency }: Pick<PostDetails, 'id' | 'frequency'>,
  configurations: Configurations | null | undefined,
): PaidPeriod {
  if (isExperience(id, configurations)) return 'once';
  return frequency === 'annual' ? 'annual' : 'monthly';
}
