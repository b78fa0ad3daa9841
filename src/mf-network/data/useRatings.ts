import useSWR from 'swr';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { fetchFeedback, fetchUms } from '@/services/fetchers';
import type { FeedPost, SecretStatus } from '@/services/groups/Group';
import type { StarsByOwner } from '@/services/groups/ownerStars';

interface RatedGroup {
  details: Pick<FeedPost['details'], 'id'>;
  admin: Pick<FeedPost['admin'], 'id'>;
}

/** Posts a list of ids and returns the response. Keeps the previous response while the list grows. */
function useDataByIds<ResponseData>(path: string, ids: readonly number[], fetcher: typeof fetchUms) {
  const uniqueIds = [...new Set(ids)];
  const load = () => fetcher<ResponseData>(path, { method: 'POST', body: JSON.stringify(uniqueIds) });
  const key = uniqueIds.length > 0 && `${path}?${uniqueIds}`;
  const { data, mutate } = useSWR<ResponseData>(key, load, { keepPreviousData: true });
  useOnPageFocus(() => mutate());
  return data;
}

/**
 * Ratings of the admins and status of the credentials for a list of groups. Loads without blocking the list.
 */
export function useRatings(groups: readonly RatedGroup[]) {
  const ownerIds = groups.map(({ admin }) => admin.id);
  const groupIds = groups.map(({ details }) => details.id);
  const stars = useDataByIds<StarsByOwner>('/rating/findByAdminIds', ownerIds, fetchFeedback);
  const secretStatuses = useDataByIds<Record<number, SecretStatus>>(
    '/sharing/secrets/getStatus',
    groupIds,
    fetchUms,
  );
  return ({ details, admin }: RatedGroup) => ({
    ratings: stars?.[admin.id]?.stars,
    secretStatus: secretStatuses?.[details.id],
  });
}
