import { createContext, type ReactNode, useContext, useMemo } from 'react';
import useSWR from 'swr';
import { address } from '@/lib/address';
import { withTimeout } from '@/lib/withTimeout';
import { fetchAb } from '@/services/fetchers';
import { cacheForHooks, sharedCache } from '@/services/sharedCache';

/** Which variant of an experiment the user sees. */
interface ExperimentAssignment {
  name: string;
  variant: string;
}

interface AbTest {
  /** Never fails. Gives null when the service has no variant for the user, and nothing when it didn't answer. */
  generateVariant?: (name: string) => Promise<string | null | undefined>;
  /** The variant, if the list has it. */
  variantOf?: (name: string) => string | undefined;
  /** Asks the service for the list again. */
  reload?: () => Promise<unknown>;
}

interface Props {
  children: ReactNode;
  preloadExperiments?: () => Promise<ExperimentAssignment[]>;
  loadExperimentByName?: (name: string) => Promise<ExperimentAssignment | null>;
}

/** A visit keeps its variants, so that the app doesn't change under the user's fingers. */
export const VISIT_MS = 90 * 60_000;

/**
 * Screens wait for the list, and where that doesn't help for a single variant: both together no longer than for any other
 * answer. What comes later still reaches them.
 */
export const PATIENCE_MS = 4000;

/** A screen has waited for the list in vain: until that comes, no other does. */
let isLate = false;

const none: ExperimentAssignment[] = [];

const ALL = '/user-experiments';

/** The host and its micro-frontends have data caches of their own: what one has heard, the others know. */
async function fetchAll(): Promise<ExperimentAssignment[]> {
  const list = await fetchAb<ExperimentAssignment[]>(ALL);
  isLate = false;
  if (Array.isArray(list)) cacheForHooks(ALL, list, async () => Boolean(await fetchAll()));
  return list;
}

/** The variant that the signed-in user is known to see, for what isn't drawn. */
export const knownVariant = (name: string): string | undefined =>
  (sharedCache.get(ALL)?.data as ExperimentAssignment[] | undefined)?.find((one) => one.name === name)
    ?.variant;

const fetchOne = (name: string): Promise<ExperimentAssignment> => fetchAb(address`/user-experiments/${name}`);

const AbTestContext = createContext<AbTest>({});

export const useAbTest = (): AbTest => useContext(AbTestContext);

/** The user's list, which is empty when the service has none to give. */
function useAssignments(load: () => Promise<ExperimentAssignment[]>, suspense: boolean) {
  const loadSafely = async () => {
    try {
      const list = await withTimeout(load(), isLate ? 0 : PATIENCE_MS);
      isLate ||= list === undefined;
      return Array.isArray(list) ? list : none;
    } catch (error) {
      console.error(error);
      return none;
    }
  };
  return useSWR(ALL, loadSafely, {
    dedupingInterval: VISIT_MS,
    revalidateOnMount: true,
    suspense,
  });
}

/** Asks for the list before the screens that need it are there. */
export function EarlyExperiments() {
  useAssignments(fetchAll, false);
  return null;
}

/** Loads the user's experiments in one request, for every `Experiment` below it. */
export function ExperimentsProvider({
  children,
  preloadExperiments = fetchAll,
  loadExperimentByName = fetchOne,
}: Props) {
  const { data: known = none, mutate } = useAssignments(preloadExperiments, true);

  const abTest = useMemo<AbTest>(() => {
    const variantOf = (name: string) => known.find((experiment) => experiment.name === name)?.variant;
    return {
      variantOf,
      async generateVariant(name) {
        const assigned = variantOf(name);
        if (assigned) return assigned;
        try {
          return (await loadExperimentByName(name))?.variant ?? null;
        } catch (error) {
          console.error('error generating variant', error);
          return undefined;
        }
      },
      reload: () => mutate(),
    };
  }, [known, loadExperimentByName, mutate]);

  return <AbTestContext value={abTest}>{children}</AbTestContext>;
}
