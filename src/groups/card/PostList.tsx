import { Fragment, type ReactNode } from 'react';
import { CardSkeleton } from '@/kit/lists/CardSkeleton';
import { PagerList } from '@/kit/lists/PagerList';
import { Skeletons } from '@/kit/lists/Skeletons';
import { Slot } from '@/kit/page/Slot';
import type { FeedPost } from '@/services/groups/Group';
import type { Pager } from '@/services/Pager';
import { NetworkPostCard } from './NetworkPostCard';
import './PostList.css';

/** Minimum width of a card: two fit side by side on a phone. */
export const CARD_WIDTH = 160;

const CARDS_BEFORE_ADVERT = 6;

/** Number of cards before the offers: complete rows, and more than a screenful. */
const CARDS_BEFORE_OFFERS = 12;

interface PostListProps {
  pager: Pager<FeedPost>;
  next?: () => Pager<FeedPost> | undefined;
  /** Reloads the list when it is mounted. False where the parent has just loaded it. */
  isRefreshed?: boolean;
  renderEmpty?: () => ReactNode;
  title?: ReactNode;
  /** Shown before the first card, also in an empty list. */
  first?: ReactNode;
  /** Takes the space of one or two cards. */
  advert?: ReactNode;
  /** Full-width row among the cards, below the first screenful. */
  offers?: ReactNode;
  children?: ReactNode;
}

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
          {index === CARDS_BEFORE_ADVERT - (first ? 2 : 1) && advert}
          {index === Math.min(CARDS_BEFORE_OFFERS, list.pager.length) - 1 && offers}
        </Fragment>
      )
    }
  />
);
