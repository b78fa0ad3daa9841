import { observer } from 'mobx-react-lite';
import { PostStore } from '@/groups/PostStore';
import { CalendarIcon } from '@/icons/CalendarIcon';
import { ClockIcon } from '@/icons/ClockIcon';
import type { SharePrice } from '@/kit/data/useSharePrice';
import { MomentStore } from '@/kit/MomentStore';
import { fullNameOf } from '@/kit/people/fullNameOf';
import type { PostDetails } from '@/services/groups/Group';
import { ProfileAvatar } from '@/ui/people/ProfileAvatar';
import { PostBadgeRefund } from '@/ui/price/PostBadgeRefund';
import { SharePriceLines } from '@/ui/price/SharePriceLines';
import { PercentText } from '@/ui/text/PercentText';
import { Text } from '@/ui/text/Text';
import './CheckoutPostCard.css';

const DAY_FORMAT = 'D MMM YYYY';

export const CheckoutPostCard = observer(function CheckoutPostCard({
  post,
  price,
}: {
  post: PostDetails;
  price: SharePrice;
}) {
  const { id, image, trust } = PostStore.adminDetails;
  const fullName = fullNameOf(PostStore.adminDetails);
  const start = MomentStore.e();
  const end = start.add(1, post.frequency === 'annual' ? 'year' : 'month');
  return (
    <aside className="CheckoutPostCard" aria-label={post.title}>
      <div className="CheckoutPostCard--card">
        <h2>{post.title}</h2>
        <div className="CheckoutPostCard--admin">
          <ProfileAvatar id={id} image={image} size={46} aria-label={fullName} />
          <div>
            {fullName}
            {trust !== undefined && (
              <small>
                <Text id="PostAdminPanel.trust" /> <PercentText value={trust} />
              </small>
            )}
          </div>
        </div>
        {!PostStore.isExperience && (
          <div className="CheckoutPostCard--period">
            <p>
              <CalendarIcon />
              <Text
                id="PostCheckout.datePeriod"
                inject={[start.format(DAY_FORMAT), end.format(DAY_FORMAT)]}
              />
            </p>
            <p>
              <ClockIcon />
              <Text id={`PostCheckout.Renewal.${post.frequency}`} />
            </p>
          </div>
        )}
        <div>
          <SharePriceLines post={post} price={price} />
        </div>
      </div>
      <PostBadgeRefund post={post} />
    </aside>
  );
});
