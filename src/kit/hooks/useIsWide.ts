import { useSyncExternalStore } from 'react';
import { isWide, wideScreen } from '../isWide';

function subscribe(onChange: () => void): () => void {
  const query = wideScreen();
  query.addEventListener('change', onChange);
  return () => query.removeEventListener('change', onChange);
}

/**
 * Whether the screen is wide enough for the desktop layout. For differences in style alone, use a media
 * query.
 */
export const useIsWide = (): boolean => useSyncExternalStore(subscribe, isWide);
