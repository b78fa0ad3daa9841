import { observable, runInAction } from 'mobx';
import { isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { onServiceBack } from '../onServiceBack';
import type { FeedPost, SecretStatus } from './Group';

/** Adds to each group what is known of its log-in data. Without an answer the groups come as they are, and it follows. */
export async function addSecretStatus<Post extends Pick<FeedPost, 'rating'> & { details?: { id?: number } }>(
  posts: readonly Post[],
): Promise<Post[]> {
  const ids = posts.flatMap(({ details }) => details?.id ?? []);
  if (ids.length === 0) return [...posts];
  const judged = posts.map((post) => observable({ ...post, rating: undefined as SecretStatus | undefined }));
  const load = async () => {
    const reply = await umsClient.post<Record<number, SecretStatus>>('sharing/secrets/getStatus', ids);
    if (isError(reply)) return void onServiceBack(reply, load);
    runInAction(() => {
      for (const post of judged) post.rating = reply[post.details?.id ?? 0];
    });
  };
  await load();
  return judged;
}
