import { memo } from 'react';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { CompactSharingCard } from './CompactSharingCard';
import { SharingCard } from './SharingCard';
import type { SharingCardProps } from './SharingCardProps';
import { type CardHit, useSharingCardProps } from './useSharingCardProps';

interface SharingCardChooserProps<Hit extends CardHit>
  extends Pick<SharingCardProps, 'noOpacity' | 'checkIfPostMustBeHidden'> {
  post: Hit;
  /** Shows the price without this user's promotions. */
  noPromo?: boolean;
  onClickPost: (post: Hit) => void;
  onClickPostAdmin: (post: Hit) => void;
}

function Chooser<Hit extends CardHit>({
  post,
  noPromo,
  onClickPost,
  onClickPostAdmin,
  ...card
}: SharingCardChooserProps<Hit>) {
  const Card = useIsWide() ? SharingCard : CompactSharingCard;
  return (
    <Card
      {...card}
      {...useSharingCardProps(post, noPromo)}
      onClick={() => onClickPost(post)}
      onClickAdmin={() => onClickPostAdmin(post)}
    />
  );
}

/** Group card for the current screen width. Memoized: doesn't re-render while its props stay the same. */
export const SharingCardChooser = memo(Chooser) as typeof Chooser;
