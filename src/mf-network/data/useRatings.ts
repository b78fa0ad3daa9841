import useSWR from 'swr';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { fetchFeedback, fetchUms } from '@/services/fetchers';
import type { FeedPost, SecretStatus } from '@/services/groups/Group';
import type { StarsByOwner } from '@/services/groups/ownerStars';

interface JudgedGroup {
  details: Pick<FeedPost['details'], 'id'>;
  admin: Pick<FeedPost['admin'], 'id'>;
}

/** What a service says of some ids. While it is asked about more of them, what it has said stays. */
function useAnswers<Answers>(path: string, ids: readonly number[], fetcher: typeof fetchUms) {
  const asked = [...new Set(ids)];
  const ask = () => fetcher<Answers>(path, { method: 'POST', body: JSON.stringify(asked) });
  const question = asked.length > 0 && `${path}?${asked}`;
  const { data, mutate } = useSWR<Answers>(question, ask, { keepPreviousData: true });
  useOnPageFocus(() => mutate());
  return data;
}

/** What members say of those who run the groups of a list, and of the shared log-in data. The groups don't wait for it. */
export function useRatings(groups: readonly JudgedGroup[]) {
  const owners = groups.map(({ admin }) => admin.id);
  const ids = groups.map(({ details }) => details.id);
  const stars = useAnswers<StarsByOwner>('/rating/findByAdminIds', owners, fetchFeedback);
  const secrets = useAnswers<Record<number, SecretStatus>>('/sharing/secrets/getStatus', ids, fetchUms);
  return ({ details, admin }: JudgedGroup) => ({
    ratings: stars?.[admin.id]?.stars,
    secretStatus: secrets?.[details.id],
  });
}
