import type { ReactNode } from 'react';
import { CardSkeleton } from '@/kit/lists/CardSkeleton';
import { PagerList } from '@/kit/lists/PagerList';
import { Skeletons } from '@/kit/lists/Skeletons';
import type { FeedPost } from '@/services/groups/Group';
import type { Pager } from '@/services/Pager';
import { NetworkPostCard } from './NetworkPostCard';

/** As narrow as a card can be: two stand side by side on a phone. */
const CARD_WIDTH = 160;

interface PostListProps {
  pager: Pager<FeedPost>;
  next?: () => Pager<FeedPost> | undefined;
  renderEmpty?: () => ReactNode;
  title?: ReactNode;
  children?: ReactNode;
}

/** Groups that somebody may join, side by side. */
export const PostList = (list: PostListProps) => (
  <PagerList
    {...list}
    columnWidth={CARD_WIDTH}
    fallback={<Skeletons of={CardSkeleton} />}
    renderItem={({ item: post }) => <NetworkPostCard key={post.details.id} post={post} />}
  />
);
