import { Suspense, useEffect } from 'react';
import { Experiment, useVariant } from '@/kit/experiments/Experiment';
import { ExperimentsProvider, useAbTest } from '@/kit/experiments/ExperimentsProvider';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';

interface StoreExperimentProps {
  isMenuOpen: boolean;
  onChange: (hasStore: boolean) => void;
}

function VariantReporter({ isMenuOpen, onChange }: StoreExperimentProps) {
  const variant = useVariant();
  const { reload } = useAbTest();

  useEffect(() => onChange(variant !== 'A'), [variant, onChange]);

  useEffect(() => {
    if (isMenuOpen) void reload?.();
  }, [isMenuOpen, reload]);

  return null;
}

/**
 * Determines whether the user's menu has a link to the store. Rendered next to the menu, which can open
 * before the response arrives.
 */
export function StoreExperiment(props: StoreExperimentProps) {
  return (
    <ErrorBoundary>
      <Suspense>
        <ExperimentsProvider>
          <Experiment name="MV_STORE" defaultVariant="A" cacheSettings={{ revalidateOnFocus: true }}>
            <VariantReporter {...props} />
          </Experiment>
        </ExperimentsProvider>
      </Suspense>
    </ErrorBoundary>
  );
}
