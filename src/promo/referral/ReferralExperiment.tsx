import type { ReactNode } from 'react';
import { Experiment } from '@/kit/experiments/Experiment';
import { useAbTest } from '@/kit/experiments/ExperimentsProvider';

const NAME = 'REFERRAL_EXPERIMENT';

/** Those with variant "B" compete: they see who earns the most, and what has become of each friend. */
export function ReferralExperiment({ children }: { children: ReactNode }) {
  const { variantOf } = useAbTest();
  return (
    <Experiment
      name={NAME}
      defaultVariant="A"
      // What is known already shows at once.
      cacheSettings={{ suspense: false, dedupingInterval: 0, fallbackData: variantOf?.(NAME) }}
    >
      {children}
    </Experiment>
  );
}
