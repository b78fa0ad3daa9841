import { useSteady } from '@/kit/hooks/useSteady';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { address } from '@/lib/address';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { useOpenSharingPreview } from './guests/preview/sharingPreview';
import { useShowNotification } from './Notification';
import { useOpenInfoPanel } from './people/infoPanelState';
import { useIsPublic } from './useIsPublic';
import { useTexts } from './useTexts';

/**
 * What a press on a group does, and one on the photo of who runs it. Guests look at the group first. A full one only says that
 * it is.
 */
export function useGroupPresses() {
  const { t } = useTexts();
  const show = useShowNotification();
  const navigateToUrl = useNavigateToUrl();
  const openInfoPanel = useOpenInfoPanel();
  const openPreview = useOpenSharingPreview();

  const unlessFull = (open: (post: SharingPostHit) => void) => (post: SharingPostHit) =>
    post.freeAvailability > 0 ? open(post) : show('warning', t('notifications-completed-group'));

  const openPage = ({ sharingPostId }: SharingPostHit) => navigateToUrl(address`/post/${sharingPostId}`);
  const tellOfAdmin = ({ sharingPostId, admin }: SharingPostHit) =>
    openInfoPanel({
      userId: admin.userId,
      sharingPostId,
      trust: admin.trust ?? 0,
      lastAccess: admin.lastSession ?? null,
      avgResponseTime: admin.adminAvgTime ?? null,
    });

  const isPublic = useIsPublic();
  return useSteady({
    openGroup: unlessFull(isPublic ? openPreview : openPage),
    openAdmin: unlessFull(isPublic ? openPreview : tellOfAdmin),
  });
}
