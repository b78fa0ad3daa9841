import { useApplicationSettings } from '@/kit/data/userHooks';

/** Whether the groups' pictures are fetched: not before it is known that this user isn't saving mobile data. */
export function useHasCovers(): boolean {
  const { data, error } = useApplicationSettings({
    suspense: false,
    dedupingInterval: 10 * 60_000,
    revalidateOnFocus: false,
  });
  return data ? !data.mobileBandwidthSavings : error !== undefined;
}
