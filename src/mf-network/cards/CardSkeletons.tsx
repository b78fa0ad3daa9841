import { useIsWide } from '@/kit/hooks/useIsWide';
import { Skeletons } from '@/kit/lists/Skeletons';
import { CompactSharingCardSkeleton } from './CompactSharingCardSkeleton';
import { SharingCardSkeleton } from './SharingCardSkeleton';

/** Keeps the places of groups that are still on their way, in the form that fits the screen. */
export const CardSkeletons = () => (
  <Skeletons of={useIsWide() ? SharingCardSkeleton : CompactSharingCardSkeleton} />
);
