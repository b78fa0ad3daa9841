import { createContext, type ReactNode, useContext, useEffect, useMemo, useRef } from 'react';
import useSWR, { type SWRConfiguration } from 'swr';
import { withTimeout } from '@/lib/withTimeout';
import { PATIENCE_MS, useAbTest, VISIT_MS } from './ExperimentsProvider';

interface ExperimentState {
  name?: string;
  variant?: string;
}

const ExperimentContext = createContext<ExperimentState>({});

/** The nearest experiment around this part of the screen. */
export const useExperiment = (): ExperimentState => useContext(ExperimentContext);

export const useVariant = (): string | undefined => useExperiment().variant;

type CacheSettings = SWRConfiguration<string | null>;

/** The service is asked by name for what the user's list lacks. */
function useResolved(name: string, settings?: CacheSettings): string | null | undefined {
  const { generateVariant } = useAbTest();
  const shown = useRef<string | null>(null);

  // A service that doesn't answer changes nothing: what the user sees stays.
  const resolve = async () => {
    const answer = generateVariant && (await withTimeout(generateVariant(name), PATIENCE_MS));
    return answer === undefined ? shown.current : answer;
  };
  const { data, mutate } = useSWR<string | null>(`ab-generateVariant-${name}`, resolve, {
    dedupingInterval: VISIT_MS,
    revalidateOnMount: true,
    suspense: true,
    ...settings,
  });
  shown.current = data ?? null;

  // A list that was loaded anew reaches what is on the screen.
  useEffect(() => {
    let isCurrent = true;
    generateVariant?.(name).then((answer) => {
      if (isCurrent && answer !== undefined) mutate(answer, { revalidate: false });
    });
    return () => {
      isCurrent = false;
    };
  }, [generateVariant, name, mutate]);

  return data;
}

/** The variant that the user sees of an experiment. One that the list lacks comes later, unless the screen `waits` for it. */
export function useVariantOf(name: string, { waits = false } = {}): string | undefined {
  const { variantOf } = useAbTest();
  return useResolved(name, { suspense: waits, fallbackData: variantOf?.(name) }) ?? undefined;
}

interface Props {
  name: string;
  defaultVariant?: string;
  cacheSettings?: CacheSettings;
  children: ReactNode;
}

/** Tells the parts inside which variant of an experiment the user sees. */
export function Experiment({ name, defaultVariant, cacheSettings, children }: Props) {
  const variant = useResolved(name, cacheSettings) || defaultVariant;
  const state = useMemo(() => ({ name, variant }), [name, variant]);
  return <ExperimentContext value={state}>{children}</ExperimentContext>;
}
