import useSWR from 'swr';
import { withQuery } from '@/lib/address';
import { fetchRetention } from '@/services/fetchers';
import type { LeaderboardRow, LeaderboardTimeFrame } from '@/services/referral';

const pathOf = (timeFrame: LeaderboardTimeFrame) =>
  withQuery('/referral_promo/getLeaderboardInfo', { timeFrame, page: 0, size: 10 });

/** Who has earned the most, the first ten. The service counts ranks from 0, people from 1. */
async function fetchLeaders(path: string): Promise<LeaderboardRow[]> {
  const { rows } = await fetchRetention<{ rows: LeaderboardRow[] }>(path);
  return rows.toSorted((a, b) => a.rank - b.rank).map((row) => ({ ...row, rank: row.rank + 1 }));
}

export const leadersOfMonth = (): Promise<LeaderboardRow[]> => fetchLeaders(pathOf('MONTHLY'));

export const useLeaders = (timeFrame: LeaderboardTimeFrame) => useSWR(pathOf(timeFrame), fetchLeaders);
