import type { PaidPeriod } from '@/services/groups/paidPeriod';
import { useTexts } from '../useTexts';

interface FrequencyLabelProps {
  variant: PaidPeriod;
  /** The price includes a discount, which applies to a single period. */
  discounted?: boolean | undefined;
}

/** Billing period of a price. Empty for one-off payments. */
export function FrequencyLabel({ variant, discounted }: FrequencyLabelProps) {
  const { t } = useTexts();
  if (variant === 'once') return null;
  return t(discounted ? 'SharingCard.frequency-one' : 'SharingCard.frequency', { context: variant });
}
