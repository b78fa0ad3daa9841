import { useDeferredValue } from 'react';

/**
 * Delays the change from `waiting` to another state until the next screen can be rendered without suspending.
 * Otherwise React would show the screen's own loading indicator, for at least 0.3 s. Changes between other
 * states aren't delayed.
 */
export function useDeferredReady<State>(state: State, waiting: State): State {
  const isReady = useDeferredValue(state !== waiting);
  return isReady ? state : waiting;
}
