import type { ReactNode } from 'react';
import { Experiment } from '@/kit/experiments/Experiment';
import { useAbTest } from '@/kit/experiments/ExperimentsProvider';

const NAME = 'REFERRAL_EXPERIMENT';

interface Props {
  /** Suspends until the variant is known, for content that differs a lot between the variants. */
  shouldSuspend?: boolean;
  children: ReactNode;
}

/** A/B test of the referral programme. Variant "B" has a leaderboard and shows the state of each reward. */
export function ReferralExperiment({ shouldSuspend = false, children }: Props) {
  const { variantOf } = useAbTest();
  return (
    <Experiment
      name={NAME}
      defaultVariant="A"
      // Renders immediately if the variant is already known.
      cacheSettings={{ suspense: shouldSuspend, dedupingInterval: 0, fallbackData: variantOf?.(NAME) }}
    >
      {children}
    </Experiment>
  );
}
