import { useEffect } from 'react';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { OwnerStars } from './OwnerStars';

/**
 * What members think of who runs a group, asked anew by whatever shows it and by whoever looks at it again: null where nobody
 * has said so, undefined while nobody knows. For observers.
 */
export function useOwnerStars(adminId: number | undefined): number | null | undefined {
  const ask = () => {
    if (adminId) OwnerStars.getRatingStarsDebounced([adminId]);
  };
  useEffect(ask, [adminId]);
  useOnPageFocus(ask);
  return OwnerStars.starsOf(adminId);
}
