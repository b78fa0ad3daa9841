import { useAction } from '@/kit/buttons/useAction';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { address } from '@/lib/address';
import { latestOnly } from '@/lib/latestOnly';
import { isGroupHidden } from '@/services/groups/isGroupHidden';
import type { SharingCardProps } from './SharingCardProps';

/** Of all cards: who has pressed another one since wants that. */
const presses = latestOnly();

type Pressed = Pick<
  SharingCardProps,
  'sharingPostId' | 'title' | 'tag' | 'freeAvailability' | 'checkIfPostMustBeHidden' | 'onClick'
>;

/** What a press on a group's card does. A group that takes no requests leads to others like it. */
export function useCardPress(card: Pressed) {
  const { sharingPostId, title, tag, freeAvailability, checkIfPostMustBeHidden, onClick } = card;
  const navigateToUrl = useNavigateToUrl();

  const askAndOpen = async (isLatest: () => boolean) => {
    const { pathname } = window.location;
    // Without an answer the group counts as open: its page will tell.
    const isHidden = await isGroupHidden(sharingPostId);
    if (!isLatest() || window.location.pathname !== pathname) return;
    if (!isHidden) onClick();
    else if (tag && tag !== 'custom') navigateToUrl(address`/search?tags=${tag}`);
    else navigateToUrl(address`/search?q=${title}`);
  };

  return useAction(() => {
    const isLatest = presses.start();
    return checkIfPostMustBeHidden && freeAvailability > 0 ? askAndOpen(isLatest) : onClick();
  });
}
