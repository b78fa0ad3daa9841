import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { MomentStore } from '@/i18n/MomentStore';
import type { TextKey } from '@/i18n/Texts';
import { isDiscounted } from '@/services/groups/promoPricing';
import { Price } from '@/ui/text/Price';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';
import { useSharePrice } from '../post/useSharePrice';
import './PostHeader.css';

const DATE = 'DD MMMM YYYY';

const Line = ({ name, children }: { name: TextKey; children: ReactNode }) => (
  <div>
    <dt>
      <Text id={name} />
    </dt>
    <dd>{children}</dd>
  </div>
);

/** What the share costs this user, and how many slots are free. */
const Figures = observer(function Figures() {
  const { post, isUserOwned } = PostStore;
  const { freeSlots = 0, totalSlots = 0 } = post;
  const price = useSharePrice();
  return (
    <div className="PostHeader--figures">
      {price && (
        <p>
          <Text id={post.frequency === 'annual' ? 'PostHeader.annual' : 'PostHeader.monthly'} />
          <b>
            <Price value={price.total} />
          </b>
          {isDiscounted(price.total, price.full) && (
            <s>
              <Price value={price.full} />
            </s>
          )}
        </p>
      )}
      <p>
        <Text id={isUserOwned ? 'Post.headerSpotsAdmin' : 'Post.headerSpots'} />
        <b>
          {isUserOwned ? totalSlots - freeSlots : freeSlots}/{totalSlots}
        </b>
      </p>
    </div>
  );
});

/** How the price comes about, and since when there is the group. */
const Breakdown = observer(function Breakdown() {
  const { post, exJoiner } = PostStore;
  const { discounts = [] } = useSharePrice() ?? {};
  const shown = discounts.filter(({ token }) => token.discountOn === 'FEE' || !exJoiner);
  return (
    <dl className="PostHeader--lines">
      {shown.map(({ token, amount }) => (
        <Line
          key={token.discountOn}
          name={token.discountOn === 'FEE' ? 'PostHeader.promoFee' : 'PostHeader.promo'}
        >
          <Price value={amount} sign="negative" symbol />
        </Line>
      ))}
      {post.createdAt && <Line name="PostHeader.created">{MomentStore.e(post.createdAt).format(DATE)}</Line>}
    </dl>
  );
});

/** Until when somebody who pays today can use the service. */
const AccessPeriod = observer(function AccessPeriod() {
  const today = MomentStore.e();
  const end = today.add(1, PostStore.post.frequency === 'monthly' ? 'month' : 'year');
  return (
    <p className="PostHeader--access">
      <Text id="PostHeader.badgeShield.calendar" inject={[`${today.format(DATE)} - ${end.format(DATE)}`]} />
    </p>
  );
});

/** What the group is, what it costs this user and how many slots are free. */
export const PostHeader = observer(function PostHeader({ children }: { children?: ReactNode }) {
  const { post, isUserAccepted } = PostStore;
  return (
    <section className="PostHeader">
      <h1 className="PostHeader--title">{post.title}</h1>
      {post.description && <p className="PostHeader--description">{post.description}</p>}
      <Figures />
      <Breakdown />
      {isUserAccepted && <AccessPeriod />}
      {children}
    </section>
  );
});
