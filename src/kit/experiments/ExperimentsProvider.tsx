import { createContext, type ReactNode, useContext, useMemo } from 'react';
import useSWR from 'swr';
import { urlPath } from '@/lib/urls';
import { withTimeout } from '@/lib/withTimeout';
import { fetchAb } from '@/services/fetchers';
import { cacheForHooks, sharedCache } from '@/services/sharedCache';

interface ExperimentAssignment {
  name: string;
  variant: string;
}

interface AbTest {
  /** Never rejects. Resolves to null if the user has no variant, and to undefined if the request fails. */
  generateVariant?: (name: string) => Promise<string | null | undefined>;
  variantOf?: (name: string) => string | undefined;
  reload?: () => Promise<unknown>;
}

interface Props {
  children: ReactNode;
  preloadExperiments?: () => Promise<ExperimentAssignment[]>;
  loadExperimentByName?: (name: string) => Promise<ExperimentAssignment | null>;
}

/**
 * Variants stay the same during a visit, so that the app doesn't change while the user is working with it.
 */
export const VISIT_MS = 90 * 60_000;

/**
 * Timeout for the list, and for the request of a variant that the list lacks. Late responses are still
 * applied.
 */
export const EXPERIMENT_TIMEOUT_MS = 4000;

/** Set when the list has timed out. Until it arrives, other screens don't wait for it. */
let hasTimedOut = false;

const NO_ASSIGNMENTS: ExperimentAssignment[] = [];

const LIST_PATH = '/user-experiments';

/** Loads the list, and shares it with the separate caches of the host and its micro-frontends. */
async function fetchAssignments(): Promise<ExperimentAssignment[]> {
  const list = await fetchAb<ExperimentAssignment[]>(LIST_PATH);
  hasTimedOut = false;
  if (Array.isArray(list)) cacheForHooks(LIST_PATH, list, async () => Boolean(await fetchAssignments()));
  return list;
}

const knownAssignments = () =>
  (sharedCache.get(LIST_PATH)?.data as ExperimentAssignment[] | undefined) ?? NO_ASSIGNMENTS;

/** The signed-in user's variant if already loaded, for use outside of components. */
export const knownVariant = (name: string): string | undefined =>
  knownAssignments().find((experiment) => experiment.name === name)?.variant;

const fetchAssignment = (name: string): Promise<ExperimentAssignment> =>
  fetchAb(urlPath`/user-experiments/${name}`);

const AbTestContext = createContext<AbTest>({});

export const useAbTest = (): AbTest => useContext(AbTestContext);

/**
 * The user's experiments. If the request fails, those loaded before: other variants would replace the open page, with
 * what the user has typed. An empty list if there are none.
 */
function useAssignments(load: () => Promise<ExperimentAssignment[]>, suspense: boolean) {
  const loadSafely = async () => {
    try {
      const list = await withTimeout(load(), hasTimedOut ? 0 : EXPERIMENT_TIMEOUT_MS);
      hasTimedOut ||= list === undefined;
      return Array.isArray(list) ? list : knownAssignments();
    } catch (error) {
      console.error(error);
      return knownAssignments();
    }
  };
  return useSWR(LIST_PATH, loadSafely, {
    dedupingInterval: VISIT_MS,
    revalidateOnMount: true,
    revalidateOnReconnect: false,
    suspense,
  });
}

/** Requests the list before any screen that needs it is mounted. */
export function EarlyExperiments() {
  useAssignments(fetchAssignments, false);
  return null;
}

/** Loads all of the user's experiments in one request, for every `Experiment` inside. */
export function ExperimentsProvider({
  children,
  preloadExperiments = fetchAssignments,
  loadExperimentByName = fetchAssignment,
}: Props) {
  const { data: assignments = NO_ASSIGNMENTS, mutate } = useAssignments(preloadExperiments, true);

  const abTest = useMemo<AbTest>(() => {
    const variantOf = (name: string) => assignments.find((experiment) => experiment.name === name)?.variant;
    return {
      variantOf,
      async generateVariant(name) {
        const variant = variantOf(name);
        if (variant) return variant;
        try {
          return (await loadExperimentByName(name))?.variant ?? null;
        } catch (error) {
          console.error('error generating variant', error);
          return undefined;
        }
      },
      reload: () => mutate(),
    };
  }, [assignments, loadExperimentByName, mutate]);

  return <AbTestContext value={abTest}>{children}</AbTestContext>;
}
