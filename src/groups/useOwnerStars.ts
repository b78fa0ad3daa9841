import { useEffect } from 'react';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { OwnerStars } from './OwnerStars';

/**
 * Returns the average rating of a group owner: null without ratings, undefined while loading. Reloads it on
 * mount and when the user returns to the page. The calling component must be an observer.
 */
export function useOwnerStars(adminId: number | undefined): number | null | undefined {
  const load = () => {
    if (adminId) OwnerStars.getRatingStarsDebounced([adminId]);
  };
  useEffect(load, [adminId]);
  useOnPageFocus(load);
  return OwnerStars.starsOf(adminId);
}
