import { useSyncExternalStore } from 'react';
import { isWide, wideScreen } from '../isWide';

function follow(onChange: () => void): () => void {
  const query = wideScreen();
  query.addEventListener('change', onChange);
  return () => query.removeEventListener('change', onChange);
}

/** Whether the screen has room for the desktop's bars. What only looks different asks its style sheet instead. */
export const useIsWide = (): boolean => useSyncExternalStore(follow, isWide);
