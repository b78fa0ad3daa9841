import { useCallback, useLayoutEffect, useRef } from 'react';
import { type Location, useLocation, useNavigate } from 'react-router';

type Update<Value> = Value | ((current: Value) => Value);
type LocationState = Record<string, unknown>;

/** What was written at a location that the router hasn't followed yet: two keys may change in one event. */
const written = new WeakMap<Location, LocationState>();

const stateOf = (location: Location): LocationState => written.get(location) ?? Object(location.state);

/** Writes one key of the current history entry's state; address and other keys stay. */
export function useSetLocationState<Value>(key: string, defaultValue: Value) {
  const navigate = useNavigate();
  const location = useLocation();
  const current = useRef<Location>(undefined);

  useLayoutEffect(() => {
    current.current = location;
    return () => {
      current.current = undefined;
    };
  }, [location]);

  return useCallback(
    (update: Update<Value>) => {
      const here = current.current;
      // A late answer must not bring back a page that the user has left.
      if (!here) return;
      const state = stateOf(here);
      const value =
        typeof update === 'function'
          ? (update as (current: Value) => Value)((state[key] || defaultValue) as Value)
          : update;
      const next = { ...state, [key]: value };
      written.set(here, next);
      navigate(
        { pathname: here.pathname, search: here.search, hash: here.hash },
        { replace: true, state: next },
      );
    },
    [navigate, key, defaultValue],
  );
}

/** One key of the state that the current history entry holds, such as the panel that is open on it. */
export function useLocationState<Value>(key: string, defaultValue: Value) {
  const { state } = useLocation();
  return {
    value: (Object(state)[key] || defaultValue) as Value,
    setLocationState: useSetLocationState(key, defaultValue),
  };
}
