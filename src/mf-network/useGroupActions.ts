import { useUserInfo } from '@/kit/data/userHooks';
import { useStableHandlers } from '@/kit/hooks/useStableHandlers';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { urlPath } from '@/lib/urls';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { useOpenSharingPreview } from './guests/preview/sharingPreview';
import { useShowNotification } from './Notification';
import { useOpenInfoPanel } from './people/infoPanelState';
import { useIsPublic } from './useIsPublic';
import { useTexts } from './useTexts';

type PostHandler = (post: SharingPostHit) => void;

/** Handlers for presses on a group and on its admin's photo. For guests, both open the group's preview. */
export function useOpenGroups(): { openGroup: PostHandler; openAdmin: PostHandler } {
  const navigateToUrl = useNavigateToUrl();
  const openInfoPanel = useOpenInfoPanel();
  const openPreview = useOpenSharingPreview();

  const openPage: PostHandler = ({ sharingPostId }) => navigateToUrl(urlPath`/post/${sharingPostId}`);
  const openAdminPanel: PostHandler = ({ sharingPostId, admin }) =>
    openInfoPanel({
      userId: admin.userId,
      sharingPostId,
      trust: admin.trust,
      lastAccess: admin.lastSession,
      avgResponseTime: admin.adminAvgTime,
    });

  const isPublic = useIsPublic();
  return useStableHandlers({
    openGroup: isPublic ? openPreview : openPage,
    openAdmin: isPublic ? openPreview : openAdminPanel,
  });
}

/** Like `useOpenGroups`, but shows a message instead of opening full groups that the user isn't in. */
export function useGroupActions(): ReturnType<typeof useOpenGroups> {
  const { t } = useTexts();
  const showNotification = useShowNotification();
  const { openGroup, openAdmin } = useOpenGroups();
  const isPublic = useIsPublic();
  // Guests have no user record, so it isn't requested for them.
  const user = useUserInfo({ suspense: false, isPaused: () => isPublic });
  const isInside = ({ admin, joiners }: SharingPostHit) =>
    user !== undefined && [admin, ...joiners].some(({ userId }) => userId === user.id);
  const unlessFull =
    (open: PostHandler): PostHandler =>
    (post) => {
      const { freeAvailability } = post;
      const isFull = freeAvailability !== undefined && freeAvailability <= 0;
      return isFull && !isInside(post)
        ? showNotification('warning', t('notifications-completed-group'))
        : open(post);
    };
  return useStableHandlers({ openGroup: unlessFull(openGroup), openAdmin: unlessFull(openAdmin) });
}
