import { Fragment, type ReactNode } from 'react';
import { CardSkeleton } from '@/kit/lists/CardSkeleton';
import { PagerList } from '@/kit/lists/PagerList';
import { Skeletons } from '@/kit/lists/Skeletons';
import { Slot } from '@/kit/page/Slot';
import type { FeedPost } from '@/services/groups/Group';
import type { Pager } from '@/services/Pager';
import { NetworkPostCard } from './NetworkPostCard';
import './PostList.css';

/** As narrow as a card can be: two stand side by side on a phone. */
export const CARD_WIDTH = 160;

/** So many cards come before an advert. */
const BEFORE_ADVERT = 6;

/** They fill whole lines, and more than a window. */
const BEFORE_OFFERS = 12;

interface PostListProps {
  pager: Pager<FeedPost>;
  next?: () => Pager<FeedPost> | undefined;
  /** Not where whoever opens the list has just asked for it. */
  isRefreshed?: boolean;
  renderEmpty?: () => ReactNode;
  title?: ReactNode;
  /** A card before all others, also where there are none. */
  first?: ReactNode;
  /** Stands among the cards. */
  advert?: ReactNode;
  /** A line of its own among the cards, out of sight at first. */
  offers?: ReactNode;
  children?: ReactNode;
}

/** Groups that somebody may join, side by side. */
export const PostList = ({
  advert,
  offers,
  first,
  isRefreshed = true,
  renderEmpty,
  ...list
}: PostListProps) => (
  <PagerList
    {...list}
    isRefreshed={isRefreshed}
    renderEmpty={() => (
      <>
        {renderEmpty?.()}
        {first}
        {list.pager.isSuccess && offers}
      </>
    )}
    columnWidth={CARD_WIDTH}
    fallback={<Skeletons of={CardSkeleton} />}
    renderItem={({ item: post, index }) =>
      post.banner ? (
        <Slot key={`advert ${index}`} name="feed" />
      ) : (
        <Fragment key={post.details.id}>
          {index === 0 && first}
          <NetworkPostCard post={post} />
          {index === BEFORE_ADVERT - (first ? 2 : 1) && advert}
          {index === Math.min(BEFORE_OFFERS, list.pager.length) - 1 && offers}
        </Fragment>
      )
    }
  />
);
