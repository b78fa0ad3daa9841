import { useOpenCard } from '@/kit/lists/useOpenCard';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { isGroupHidden } from '@/services/groups/isGroupHidden';
import { similarGroupsPath } from '@/services/groups/similarGroupsPath';
import type { SharingCardProps } from './SharingCardProps';

type Pressed = Pick<
  SharingCardProps,
  'sharingPostId' | 'title' | 'tag' | 'freeAvailability' | 'checkIfPostMustBeHidden' | 'onClick'
>;

/** What a press on a group's card does. A group that takes no requests leads to others like it. */
export function useCardPress(card: Pressed) {
  const { sharingPostId, title, tag, freeAvailability, checkIfPostMustBeHidden, onClick } = card;
  const navigateToUrl = useNavigateToUrl();

  const { press, isOpening } = useOpenCard(async (isWanted) => {
    // Without an answer the group counts as open: its page will tell.
    const isHidden = await isGroupHidden(sharingPostId);
    if (!isWanted()) return;
    if (!isHidden) onClick();
    else navigateToUrl(similarGroupsPath({ title, serviceTag: tag }));
  });

  const mustAsk = checkIfPostMustBeHidden && freeAvailability !== 0;
  return { run: mustAsk ? press : onClick, isBusy: isOpening };
}
