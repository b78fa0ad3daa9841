import { useDeferredValue } from 'react';

/**
 * A state that is no longer `waiting` shows once its screen is ready to: React would first put up the screen's own sign of
 * waiting, and then leave that there for 0.3 s at least. Between two other states nothing is held back.
 */
export function useDeferredReady<State>(state: State, waiting: State): State {
  const isReady = useDeferredValue(state !== waiting);
  return isReady ? state : waiting;
}
