import { useSyncExternalStore } from 'react';

const wideScreen = () => window.matchMedia('(min-width: 960px)');

function follow(onChange: () => void): () => void {
  const query = wideScreen();
  query.addEventListener('change', onChange);
  return () => query.removeEventListener('change', onChange);
}

/** The same for who asks once. */
export const isWide = (): boolean => wideScreen().matches;

/** Whether the screen has room for the desktop's bars. What only looks different asks its style sheet instead. */
export const useIsWide = (): boolean => useSyncExternalStore(follow, isWide);
