import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { CalendarIcon } from '@/icons/CalendarIcon';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';
import { useSharePrice } from '@/kit/data/useSharePrice';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { MomentStore } from '@/kit/MomentStore';
import { Skeleton } from '@/kit/page/Skeleton';
import { address } from '@/lib/address';
import type { PostDetails } from '@/services/groups/Group';
import { isDiscounted } from '@/services/groups/promoPricing';
import { UserStore } from '@/stores/UserStore';
import { AppLink } from '@/ui/buttons/AppLink';
import { PostSummaryRow } from '@/ui/price/PostSummaryRow';
import { PromoDiscountRow } from '@/ui/price/PromoDiscountRow';
import { SharePriceLines } from '@/ui/price/SharePriceLines';
import { Price } from '@/ui/text/Price';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';
import { periodOf } from '../periodOf';
import { PeriodLines } from '../summary/PeriodLines';
import './PostHeader.css';

const DATE = 'DD MMMM YYYY';

/** The share for one period: what an owner gets of each member, or what this user pays. */
const ShownPrice = observer(function ShownPrice({ post }: { post: PostDetails }) {
  const { isUserOwned, promoTokens, isRenew } = PostStore;
  const { total } = useSharePrice(post, promoTokens ?? [], isRenew);
  const price = isUserOwned ? post.priceNoFee : total;
  const isKnown = isUserOwned || promoTokens !== undefined;
  const period = periodOf(post);
  return (
    <>
      <Text id={`PostHeader.${period === 'once' ? 'nextPayment' : period}`} />
      <b>{isKnown ? <Price value={price} /> : <Skeleton width={80} />}</b>
      {isUserOwned && <Text id="PostSummary.perPerson" />}
      {isKnown && !isUserOwned && isDiscounted(total, post.priceWithFee) && (
        <s>
          <Price value={post.priceWithFee} />
        </s>
      )}
    </>
  );
});

/** The price, and how many slots are free. On wide screens an owner reads how many are taken. */
const Figures = observer(function Figures({ post }: { post: PostDetails }) {
  const isWide = useIsWide();
  const { freeSlots, totalSlots } = post;
  const countsMembers = isWide && PostStore.isUserOwned;
  return (
    <div className="PostHeader--figures">
      {PostStore.hasPrice && isWide && (
        <p>
          <ShownPrice post={post} />
        </p>
      )}
      {PostStore.hasPrice && !isWide && (
        <AppLink to={address`/post/${post.id}/summary`} className="PostHeader--price">
          <ShownPrice post={post} />
          <ChevronRightIcon />
        </AppLink>
      )}
      {freeSlots !== undefined && (
        <p>
          <Text id={countsMembers ? 'Post.headerSpotsAdmin' : 'Post.headerSpots'} />
          <b>
            {countsMembers ? totalSlots - freeSlots : freeSlots}/{totalSlots}
          </b>
        </p>
      )}
    </div>
  );
});

/**
 * How the price comes about. Phones have a page for all of it, and show here only what is taken off. Until the discounts are
 * known, the lines keep their room: the button below stays where it is.
 */
const PriceLines = observer(function PriceLines({ post }: { post: PostDetails }) {
  const { promoTokens, isRenew, isUserOwned } = PostStore;
  const { promoToUse } = UserStore.user;
  const price = useSharePrice(post, promoTokens ?? (promoToUse?.active ? [promoToUse] : []), isRenew);
  const isWide = useIsWide();
  if (isUserOwned || (!isWide && price.discounts.length === 0)) return null;
  return (
    <div style={{ display: 'contents', visibility: promoTokens ? undefined : 'hidden' }}>
      {isWide ? (
        <SharePriceLines post={post} price={price} />
      ) : (
        // What comes off the share stands before what comes off the fee.
        [...price.discounts]
          .reverse()
          .map((discount) => <PromoDiscountRow key={discount.token.discountOn} {...discount} />)
      )}
    </div>
  );
});

/** Until when somebody who pays today can use the service. */
const AccessPeriod = observer(function AccessPeriod({ post }: { post: PostDetails }) {
  const today = MomentStore.e();
  const end = today.add(1, post.frequency === 'monthly' ? 'month' : 'year');
  return (
    <p className="PostHeader--access">
      <CalendarIcon />
      <Text id="PostHeader.badgeShield.calendar" inject={[`${today.format(DATE)} - ${end.format(DATE)}`]} />
    </p>
  );
});

/** The first card of a group's page: what it is, what it costs this user and how many slots are free. The bar above is `HeaderPost`. */
export const PostHeader = observer(function PostHeader({ children }: { children?: ReactNode }) {
  const { isUserAccepted, isShut } = PostStore;
  const post = PostStore.post as PostDetails;
  // Phones have a page for it.
  const isWide = useIsWide();
  return (
    <section className="PostHeader">
      <h1 className="PostHeader--title">{post.title}</h1>
      {post.description && <p className="PostHeader--description">{post.description}</p>}
      <Figures post={post} />
      <div className="PostHeader--lines">
        {isWide && <PeriodLines post={post} />}
        {isWide && post.createdAt && (
          <PostSummaryRow title="PostHeader.created">
            {MomentStore.e(post.createdAt).format(DATE)}
          </PostSummaryRow>
        )}
        {PostStore.hasPrice && <PriceLines post={post} />}
      </div>
      {isUserAccepted && !isShut && <AccessPeriod post={post} />}
      {children}
    </section>
  );
});
