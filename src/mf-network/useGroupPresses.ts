import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { address } from '@/lib/address';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { useShowNotification } from './Notification';
import { useOpenInfoPanel } from './people/infoPanelState';
import { useTexts } from './useTexts';

/** What a signed-in user's press on a group does, and one on the photo of who runs it. A full group only says that it is. */
export function useGroupPresses() {
  const { t } = useTexts();
  const show = useShowNotification();
  const navigateToUrl = useNavigateToUrl();
  const openInfoPanel = useOpenInfoPanel();

  const unlessFull = (open: (post: SharingPostHit) => void) => (post: SharingPostHit) =>
    post.freeAvailability > 0 ? open(post) : show('warning', t('notifications-completed-group'));

  return {
    openGroup: unlessFull(({ sharingPostId }) => navigateToUrl(address`/post/${sharingPostId}`)),
    openAdmin: unlessFull(({ sharingPostId, admin }) =>
      openInfoPanel({
        userId: admin.userId,
        sharingPostId,
        trust: admin.trust ?? 0,
        lastAccess: admin.lastSession,
        avgResponseTime: admin.adminAvgTime,
      }),
    ),
  };
}
