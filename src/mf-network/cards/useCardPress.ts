import { useOpenCard } from '@/kit/lists/useOpenCard';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { isGroupHidden } from '@/services/groups/isGroupHidden';
import { similarGroupsPath } from '@/services/groups/similarGroupsPath';
import type { SharingCardProps } from './SharingCardProps';

type PressableCard = Pick<
  SharingCardProps,
  'sharingPostId' | 'title' | 'tag' | 'freeAvailability' | 'checkIfPostMustBeHidden' | 'onClick'
>;

/** Press handler of a group card. Opens similar groups if the group no longer accepts requests. */
export function useCardPress(card: PressableCard) {
  const { sharingPostId, title, tag, freeAvailability, checkIfPostMustBeHidden, onClick } = card;
  const navigateToUrl = useNavigateToUrl();

  const { press, isOpening } = useOpenCard(async (isPresent) => {
    // If the request fails, opens the group anyway, since its page also handles closed groups.
    const isHidden = await isGroupHidden(sharingPostId);
    if (!isPresent()) return;
    if (!isHidden) onClick();
    else navigateToUrl(similarGroupsPath({ title, serviceTag: tag }));
  });

  const needsCheck = checkIfPostMustBeHidden && freeAvailability !== 0;
  return { run: needsCheck ? press : onClick, isBusy: isOpening };
}
