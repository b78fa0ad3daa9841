import { use, useCallback, useLayoutEffect, useRef } from 'react';
import { type Location, useLocation, useNavigate } from 'react-router';
import { LeavingContext } from '../page/LeavingContext';

/** What a page keeps with its entry of the browser's history, and finds again on the way back. */
interface Entry {
  parameters: URLSearchParams;
  state: Record<string, unknown>;
}

/** What was written at a location that the router hasn't followed yet: several things may change in one event. */
const written = new WeakMap<Location, Entry>();

const entryAt = (location: Location): Entry =>
  written.get(location) ?? {
    parameters: new URLSearchParams(location.search),
    state: { ...Object(location.state) },
  };

/** The one way to write into the current entry: whatever `change` leaves as it is stays, also what else is written with it. */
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
      const here = current.current;
      // A late answer must not bring back a page that the user has left.
      if (!here) return;
      const { parameters, state } = entryAt(here);
      const entry = { parameters: new URLSearchParams(parameters), state: { ...state } };
      change(entry);
      written.set(here, entry);
      const { pathname, hash } = here;
      void navigate({ pathname, search: `${entry.parameters}`, hash }, { replace: true, state: entry.state });
    },
    [navigate],
  );
}
