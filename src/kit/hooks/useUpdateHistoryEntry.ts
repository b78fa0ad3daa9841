import { use, useCallback, useLayoutEffect, useRef } from 'react';
import { type Location, useLocation, useNavigate } from 'react-router';
import { LeavingContext } from '../page/LeavingContext';

interface Entry {
  parameters: URLSearchParams;
  state: Record<string, unknown>;
}

/** Updates that the router hasn't rendered yet. Later updates in the same event build on them. */
const unrenderedEntries = new WeakMap<Location, Entry>();

const entryAt = (location: Location): Entry =>
  unrenderedEntries.get(location) ?? {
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
  const locationRef = useRef<Location>(undefined);

  useLayoutEffect(() => {
    locationRef.current = isLeaving ? undefined : location;
    return () => {
      locationRef.current = undefined;
    };
  }, [location, isLeaving]);

  return useCallback(
    (change) => {
      const currentLocation = locationRef.current;
      // A late response must not navigate back to a page that the user has left.
      if (!currentLocation) return;
      const { parameters, state } = entryAt(currentLocation);
      const entry = { parameters: new URLSearchParams(parameters), state: { ...state } };
      change(entry);
      unrenderedEntries.set(currentLocation, entry);
      const { pathname, hash } = currentLocation;
      void navigate({ pathname, search: `${entry.parameters}`, hash }, { replace: true, state: entry.state });
    },
    [navigate],
  );
}
