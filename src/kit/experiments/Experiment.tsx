import { createContext, type ReactNode, useContext, useEffect, useMemo, useRef } from 'react';
import useSWR, { type SWRConfiguration } from 'swr';
import { withTimeout } from '@/lib/withTimeout';
import { EXPERIMENT_TIMEOUT_MS, useAbTest, VISIT_MS } from './ExperimentsProvider';

interface ExperimentState {
  name?: string;
  variant?: string;
}

const ExperimentContext = createContext<ExperimentState>({});

/** Name and variant of the surrounding `Experiment`. */
export const useExperiment = (): ExperimentState => useContext(ExperimentContext);

export const useVariant = (): string | undefined => useExperiment().variant;

type CacheSettings = SWRConfiguration<string | null>;

/**
 * The user's variant from the list that `ExperimentsProvider` loads. Experiments that the list lacks are
 * requested separately.
 */
function useResolvedVariant(name: string, settings?: CacheSettings): string | null | undefined {
  const { generateVariant } = useAbTest();
  const currentVariant = useRef<string | null>(null);

  // If the service doesn't respond, the screen keeps its current variant.
  const loadVariant = async () => {
    const variant = generateVariant && (await withTimeout(generateVariant(name), EXPERIMENT_TIMEOUT_MS));
    return variant === undefined ? currentVariant.current : variant;
  };
  const { data, mutate } = useSWR<string | null>(`ab-generateVariant-${name}`, loadVariant, {
    dedupingInterval: VISIT_MS,
    revalidateOnMount: true,
    suspense: true,
    ...settings,
  });
  currentVariant.current = data ?? null;

  // Applies the variant of a reloaded list.
  useEffect(() => {
    let isCurrent = true;
    generateVariant?.(name).then((variant) => {
      if (isCurrent && variant !== undefined) mutate(variant, { revalidate: false });
    });
    return () => {
      isCurrent = false;
    };
  }, [generateVariant, name, mutate]);

  return data;
}

/**
 * The user's variant of an experiment, without an `Experiment` around the component. While loading, it is
 * undefined, or the component suspends if `shouldSuspend` is set.
 */
export function useVariantOf(name: string, { shouldSuspend = false } = {}): string | undefined {
  const { variantOf } = useAbTest();
  return useResolvedVariant(name, { suspense: shouldSuspend, fallbackData: variantOf?.(name) }) ?? undefined;
}

interface Props {
  name: string;
  defaultVariant?: string;
  cacheSettings?: CacheSettings;
  children: ReactNode;
}

/** Provides the user's variant of an experiment to the components inside. */
export function Experiment({ name, defaultVariant, cacheSettings, children }: Props) {
  const variant = useResolvedVariant(name, cacheSettings) || defaultVariant;
  const state = useMemo(() => ({ name, variant }), [name, variant]);
  return <ExperimentContext value={state}>{children}</ExperimentContext>;
}
