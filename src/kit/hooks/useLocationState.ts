import { useCallback } from 'react';
import { useLocation } from 'react-router';
import { useUpdateHistoryEntry } from './useUpdateHistoryEntry';

type Update<Value> = Value | ((current: Value) => Value);

/**
 * Returns a setter for one key of the current history entry's state. The URL and the other keys stay the
 * same.
 */
export function useSetLocationState<Value>(key: string, defaultValue: Value) {
  const updateHistoryEntry = useUpdateHistoryEntry();
  return useCallback(
    (update: Update<Value>) =>
      updateHistoryEntry(({ state }) => {
        state[key] =
          typeof update === 'function'
            ? (update as (current: Value) => Value)((state[key] || defaultValue) as Value)
            : update;
      }),
    [updateHistoryEntry, key, defaultValue],
  );
}

/** One key of the current history entry's state, e.g. which panel is open. */
export function useLocationState<Value>(key: string, defaultValue: Value) {
  const { state } = useLocation();
  return {
    value: (Object(state)[key] || defaultValue) as Value,
    setLocationState: useSetLocationState(key, defaultValue),
  };
}
