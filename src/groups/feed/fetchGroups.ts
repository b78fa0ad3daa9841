import { withQuery } from '@/lib/urls';
import { type ErrorValue, isError } from '@/services/AppError';
import { networkClient } from '@/services/clients';
import { addSecretStatus } from '@/services/groups/addSecretStatus';
import type { FeedPost } from '@/services/groups/Group';
import { readPosts } from '@/services/groups/readPosts';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { toFeedPosts } from '@/services/groups/toFeedPosts';

export type PostsResponse = FeedPost[] | ErrorValue;

/** Page size of the search service. A shorter page is the last one. */
const PAGE_SIZE = 24;

/**
 * Loads a page of the newest groups of some services from the search service. `onEnd` receives whether it is
 * the last page.
 */
export async function fetchNewestGroups(
  page: number,
  tags: string[],
  { onlyCompleted, onEnd }: { onlyCompleted?: true; onEnd?: (isLastPage: boolean) => void } = {},
): Promise<PostsResponse> {
  const path = withQuery('carousel/search', {
    direction: 'desc',
    props: 'createdAt',
    page,
    tags,
    size: PAGE_SIZE,
    onlyCompleted,
  });
  const hits = await networkClient.get<SharingPostHit[]>(path);
  if (isError(hits)) return hits;
  onEnd?.(Object.values(hits ?? {}).length < PAGE_SIZE);
  return toFeedPosts(hits);
}

export async function fetchGroupList(path: string): Promise<PostsResponse> {
  const posts = await networkClient.get<FeedPost[]>(path);
  return isError(posts) ? posts : addSecretStatus(readPosts<FeedPost>(posts));
}
