import type { Timeframe } from '@/services/groups/postFormRules';
import { useTexts } from '../useTexts';

interface FrequencyLabelProps {
  variant: Timeframe;
  /** What is taken off counts for one period. */
  discounted?: boolean | undefined;
}

/** The period that a group's price is for. */
export function FrequencyLabel({ variant, discounted }: FrequencyLabelProps) {
  const { t } = useTexts();
  return t(discounted ? 'SharingCard.frequency-one' : 'SharingCard.frequency', { context: variant });
}
