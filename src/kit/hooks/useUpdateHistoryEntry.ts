import { use, useCallback, useLayoutEffect, useRef } from 'react';
import { type Location, useLocation, useNavigate } from 'react-router';
import { LeavingContext } from '../page/LeavingContext';

interface Entry {
  parameters: URLSearchParams;
  state: Record<string, unknown>;
}

/** Updates that the router hasn't rendered yet. Later updates in the same event build on them. */
const written = new WeakMap<Location, Entry>();

const entryAt = (location: Location): Entry =>
  written.get(location) ?? {
    parameters: new URLSearchParams(location.search),
    state: { ...Object(location.state) },
  };

/**
 * Returns a function that updates the current history entry. Keeps everything that `change` doesn't modify,
 * including earlier updates in the same event.
 */
export function useUpdateHistoryEntry(): (change: (entry: Entry) => void) => void {
  const navigate = useNavigate();
  const location = useLocation();
  const isLeaving = use(LeavingContext);
  const current = useRef<Location>(undefined);

  useLayoutEffect(() => {
    current.current = isLeaving ? undefined : location;
    return () => {
      current.current = undefined;
    };
  }, [location, isLeaving]);

  return useCallback(
    (change) => {
      const currentEntry = current.current;
      // A late response must not navigate back to a page that the user has left.
      if (!currentEntry) return;
      const { parameters, state } = entryAt(currentEntry);
      const entry = { parameters: new URLSearchParams(parameters), state: { ...state } };
      change(entry);
      written.set(currentEntry, entry);
      const { pathname, hash } = currentEntry;
      void navigate({ pathname, search: `${entry.parameters}`, hash }, { replace: true, state: entry.state });
    },
    [navigate],
  );
}
