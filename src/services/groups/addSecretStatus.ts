import { observable, runInAction } from 'mobx';
import { withTimeout } from '@/lib/withTimeout';
import { isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { onServiceBack } from '../onServiceBack';
import type { FeedPost, SecretStatus } from './Group';

/**
 * Adds the state of the credentials to each group. If the request fails or takes too long, the state is
 * missing at first, and added once the service responds.
 */
export async function addSecretStatus<Post extends Pick<FeedPost, 'rating'> & { details?: { id?: number } }>(
  posts: readonly Post[],
): Promise<Post[]> {
  const ids = posts.flatMap(({ details }) => details?.id ?? []);
  if (ids.length === 0) return [...posts];
  const postsWithStatus = posts.map((post) =>
    observable({ ...post, rating: undefined as SecretStatus | undefined }),
  );
  const load = async () => {
    const response = await umsClient.post<Record<number, SecretStatus> | null>(
      'sharing/secrets/getStatus',
      ids,
    );
    if (isError(response)) return void onServiceBack(response, load);
    runInAction(() => {
      for (const post of postsWithStatus) post.rating = response?.[post.details?.id ?? 0];
    });
  };
  await withTimeout(load());
  return postsWithStatus;
}
