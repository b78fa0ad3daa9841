import { withQuery } from '@/lib/address';
import { type ErrorValue, isError } from '@/services/AppError';
import { networkClient } from '@/services/clients';
import { addSecretStatus } from '@/services/groups/addSecretStatus';
import type { FeedPost } from '@/services/groups/Group';
import { type SharingPostHit, toFeedPosts } from '@/services/groups/SharingPostHit';

export type Posts = FeedPost[] | ErrorValue;

/** What the search service sends at once; a shorter page is the last one. */
const PAGE_SIZE = 24;

export const isLastPage = (posts: readonly FeedPost[]): boolean => posts.length < PAGE_SIZE;

/** A page of the newest groups of some services, from the search service. */
export async function newestGroups(page: number, tags: string[], onlyCompleted?: true): Promise<Posts> {
  const path = withQuery('carousel/search', {
    direction: 'desc',
    props: 'createdAt',
    page,
    tags,
    size: PAGE_SIZE,
    onlyCompleted,
  });
  const hits = await networkClient.get<SharingPostHit[]>(path);
  return isError(hits) ? hits : toFeedPosts(hits ?? []);
}

/** A page of a list that the network service keeps itself. */
export async function listedGroups(path: string): Promise<Posts> {
  const posts = await networkClient.get<FeedPost[]>(path);
  return isError(posts) ? posts : addSecretStatus(Object.values(posts ?? {}));
}
