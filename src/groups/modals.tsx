import { lazyScreen } from '@/kit/lazyScreen';
import type { FeatureModal } from '@/ui/page/Feature';

const PostMoreModal = lazyScreen(() => import('./members/PostMoreModal'));
const PostRequestsModal = lazyScreen(() => import('./members/PostRequestsModal'));
const SharePostModal = lazyScreen(() => import('./members/SharePostModal'));
const SharePostsModal = lazyScreen(() => import('./members/SharePostsModal'));
const ChatPostModal = lazyScreen(() => import('./page/modals/ChatPostModal'));
const CustomPostModal = lazyScreen(() => import('./page/modals/CustomPostModal'));
const HowPostModal = lazyScreen(() => import('./page/modals/HowPostModal'));
const RelationshipModal = lazyScreen(() => import('./page/modals/RelationshipModal'));
const EditPostModal = lazyScreen(() => import('./settings/EditPostModal'));
const MigrateNetflix = lazyScreen(() => import('./settings/migration/MigrateNetflix'));
const VaultletModal = lazyScreen(() => import('./vault/VaultletModal'));

export const modals: FeatureModal[] = [
  { name: 'postMore', show: () => <PostMoreModal /> },
  { name: 'postRequests', show: () => <PostRequestsModal /> },
  { name: 'sharePost', show: () => <SharePostModal /> },
  { name: 'sharePosts', show: () => <SharePostsModal /> },
  { name: 'chatPost', show: () => <ChatPostModal /> },
  { name: 'customPost', show: () => <CustomPostModal /> },
  { name: 'howPost', show: () => <HowPostModal /> },
  { name: 'relationship', show: () => <RelationshipModal /> },
  { name: 'editPost', show: () => <EditPostModal /> },
  { name: 'migration', show: () => <MigrateNetflix /> },
  { name: 'vaultlet', show: () => <VaultletModal /> },
];
