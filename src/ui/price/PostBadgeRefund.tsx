import type { TextKey } from '@/i18n/Texts';
import { ShieldIcon } from '@/icons/ShieldIcon';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { Money } from '@/lib/Money';
import { urlPath } from '@/lib/urls';
import type { PostDetails } from '@/services/groups/Group';
import { NavigationStore } from '@/stores/NavigationStore';
import { TextButton } from '../buttons/TextButton';
import { PostBadge } from '../messages/PostBadge';

interface PostBadgeRefundProps {
  post: Partial<PostDetails>;
  description?: TextKey;
}

/**
 * Note about the refund that protects a payment, with a link to the details. Renders nothing if the share is
 * free.
 */
export function PostBadgeRefund({
  post,
  description = 'PostCheckoutSummary.badgeShield',
}: PostBadgeRefundProps) {
  if (post.priceWithFee && !Money.isPositive(post.priceWithFee)) return null;
  const path = urlPath`/post/${post.id ?? ''}/refund`;
  const open = () => NavigationStore.stack(path, { ...post, postId: post.id });
  return (
    <PostBadge border image={<ShieldIcon />} description={description}>
      {isRouteOpen(path) && <TextButton id="PostBadgeRefund.seeMore" onPress={open} />}
    </PostBadge>
  );
}
