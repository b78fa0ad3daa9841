import type { PaidPeriod } from '@/services/groups/paidPeriod';
import { useTexts } from '../useTexts';

interface FrequencyLabelProps {
  variant: PaidPeriod;
  /** What is taken off counts for one period. */
  discounted?: boolean | undefined;
}

/** The period that a group's price is for; nothing of what is paid once. */
export function FrequencyLabel({ variant, discounted }: FrequencyLabelProps) {
  const { t } = useTexts();
  if (variant === 'once') return null;
  return t(discounted ? 'SharingCard.frequency-one' : 'SharingCard.frequency', { context: variant });
}
