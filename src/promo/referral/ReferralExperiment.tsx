import type { ReactNode } from 'react';
import { Experiment } from '@/kit/experiments/Experiment';
import { useAbTest } from '@/kit/experiments/ExperimentsProvider';

const NAME = 'REFERRAL_EXPERIMENT';

interface Props {
  /** What is inside looks different enough to come only once the variant is known. */
  waits?: boolean;
  children: ReactNode;
}

/** Those with variant "B" compete: they see who earns the most, and what has become of each friend. */
export function ReferralExperiment({ waits = false, children }: Props) {
  const { variantOf } = useAbTest();
  return (
    <Experiment
      name={NAME}
      defaultVariant="A"
      // What is known already shows at once.
      cacheSettings={{ suspense: waits, dedupingInterval: 0, fallbackData: variantOf?.(NAME) }}
    >
      {children}
    </Experiment>
  );
}
