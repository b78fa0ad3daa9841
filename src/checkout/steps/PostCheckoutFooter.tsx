import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { PostStore } from '@/groups/PostStore';
import type { SharePrice } from '@/kit/data/useSharePrice';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { urlPath } from '@/lib/urls';
import type { PostDetails } from '@/services/groups/Group';
import { AppLink } from '@/ui/buttons/AppLink';
import { ActionBar } from '@/ui/page/ActionBar';
import { Price } from '@/ui/text/Price';
import { Text } from '@/ui/text/Text';
import './PostCheckoutFooter.css';

export const PostCheckoutFooter = observer(function PostCheckoutFooter({
  post,
  price,
  children,
}: {
  post: PostDetails;
  price: SharePrice;
  children: ReactNode;
}) {
  const { isExperience } = PostStore;
  const period = post.frequency === 'annual' ? 'priceAnnual' : 'price';
  // Discounts apply to this payment only, so the price isn't "per month".
  const text = price.discounts.length > 0 ? (`${period}Once` as const) : period;
  const summary = urlPath`/post/${post.id}/summary`;
  return (
    <ActionBar className="PostCheckoutFooter">
      <div className="PostCheckoutFooter--price">
        <b>{post.title}</b>
        <Price id={`PostCheckout.${isExperience ? 'priceExperience' : text}`} value={price.total} />
        {!isExperience && isRouteOpen(summary) && (
          <AppLink to={summary}>
            <Text id="PostCheckoutFooter.details" />
          </AppLink>
        )}
      </div>
      {children}
    </ActionBar>
  );
});
