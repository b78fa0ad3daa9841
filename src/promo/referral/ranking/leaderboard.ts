import useSWR from 'swr';
import { withQuery } from '@/lib/urls';
import { fetchRetention } from '@/services/fetchers';
import { type LeaderboardRow, type LeaderboardTimeFrame, readLeaders } from '@/services/referral';

const pathOf = (timeFrame: LeaderboardTimeFrame) =>
  withQuery('/referral_promo/getLeaderboardInfo', { timeFrame, page: 0, size: 10 });

/** Loads the top ten users. */
const fetchLeaders = async (path: string) =>
  readLeaders(await fetchRetention<Parameters<typeof readLeaders>[0]>(path));

export const leadersOfMonth = (): Promise<LeaderboardRow[]> => fetchLeaders(pathOf('MONTHLY'));

export const useLeaders = (timeFrame: LeaderboardTimeFrame) => useSWR(pathOf(timeFrame), fetchLeaders);
