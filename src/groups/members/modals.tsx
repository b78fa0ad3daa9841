import { lazyScreen } from '@/kit/lazyScreen';
import type { FeatureModal } from '@/ui/page/Feature';

const EditPostModal = lazyScreen(() => import('./EditPostModal'));
const PostMoreModal = lazyScreen(() => import('./PostMoreModal'));
const PostRequestsModal = lazyScreen(() => import('./PostRequestsModal'));
const SharePostModal = lazyScreen(() => import('./SharePostModal'));
const SharePostsModal = lazyScreen(() => import('./SharePostsModal'));
const MigrateNetflix = lazyScreen(() => import('./migration/MigrateNetflix'));

/** What is done with the people of a group, and by its owner with the group itself. */
export const memberModals: FeatureModal[] = [
  { name: 'editPost', show: () => <EditPostModal /> },
  { name: 'postMore', show: () => <PostMoreModal /> },
  { name: 'postRequests', show: () => <PostRequestsModal /> },
  { name: 'sharePost', show: () => <SharePostModal /> },
  { name: 'sharePosts', show: () => <SharePostsModal /> },
  { name: 'migration', show: () => <MigrateNetflix /> },
];
