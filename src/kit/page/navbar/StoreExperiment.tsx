import { Suspense, useEffect } from 'react';
import { Experiment, useVariant } from '@/kit/experiments/Experiment';
import { ExperimentsProvider, useAbTest } from '@/kit/experiments/ExperimentsProvider';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';

interface StoreExperimentProps {
  isMenuOpen: boolean;
  /** Whether the user's menu leads to the store. */
  onChange: (hasStore: boolean) => void;
}

function Follower({ isMenuOpen, onChange }: StoreExperimentProps) {
  const variant = useVariant();
  const { reload } = useAbTest();

  useEffect(() => onChange(variant !== 'A'), [variant, onChange]);

  useEffect(() => {
    if (isMenuOpen) void reload?.();
  }, [isMenuOpen, reload]);

  return null;
}

/** Asks whether the user sees the store. It stands beside the menu, which opens without waiting for the answer. */
export function StoreExperiment(props: StoreExperimentProps) {
  return (
    <ErrorBoundary>
      <Suspense>
        <ExperimentsProvider>
          <Experiment name="MV_STORE" defaultVariant="A" cacheSettings={{ revalidateOnFocus: true }}>
            <Follower {...props} />
          </Experiment>
        </ExperimentsProvider>
      </Suspense>
    </ErrorBoundary>
  );
}
