import { useEffect } from 'react';
import { useReturn } from '@/kit/hooks/useReturn';
import { OwnerStars } from './OwnerStars';

/**
 * What members think of who runs a group, asked anew by each page that shows it and by whoever looks at it again: null where
 * nobody has said so, undefined while nobody knows. For observers.
 */
export function useOwnerStars(adminId: number | undefined): number | null | undefined {
  useEffect(() => OwnerStars.look(adminId), [adminId]);
  useReturn(() => OwnerStars.look(adminId));
  return OwnerStars.starsOf(adminId);
}
