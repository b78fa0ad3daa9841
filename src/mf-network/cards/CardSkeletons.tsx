import { Skeletons } from '@/kit/lists/Skeletons';
import { useIsWide } from '@/kit/useIsWide';
import { CompactSharingCardSkeleton } from './CompactSharingCardSkeleton';
import { SharingCardSkeleton } from './SharingCardSkeleton';

/** Keeps the places of groups that are still on their way, in the form that fits the screen. */
export const CardSkeletons = () => (
  <Skeletons of={useIsWide() ? SharingCardSkeleton : CompactSharingCardSkeleton} />
);
