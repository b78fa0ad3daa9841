import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { CompactSharingCard } from './CompactSharingCard';
import type { SharingCardProps } from './SharingCardProps';
import { useSharingCardProps } from './useSharingCardProps';

interface SharingCardChooserProps extends Pick<SharingCardProps, 'noOpacity' | 'checkIfPostMustBeHidden'> {
  post: SharingPostHit;
  /** Shows the price without this user's promotions. */
  noPromo?: boolean;
  onClickPost: (post: SharingPostHit) => void;
  onClickPostAdmin: (post: SharingPostHit) => void;
}

/** The card of a group that was found, in the form that fits the screen. */
export function SharingCardChooser({
  post,
  noPromo,
  onClickPost,
  onClickPostAdmin,
  ...card
}: SharingCardChooserProps) {
  return (
    <CompactSharingCard
      {...card}
      {...useSharingCardProps(post, noPromo)}
      onClick={() => onClickPost(post)}
      onClickAdmin={() => onClickPostAdmin(post)}
    />
  );
}
