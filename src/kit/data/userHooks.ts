import useSWR, { type SWRConfiguration, type SWRResponse } from 'swr';
import { address } from '@/services/address';
import { fetchUms } from '@/services/fetchers';
import type { Configurations, PublicUser, UserInfo, UserRisk } from '@/services/records';

const waiting: SWRConfiguration = { fetcher: fetchUms, suspense: true, dedupingInterval: 3000 };

/** The signed-in user's own record. */
export function useUserInfo(): UserInfo;
export function useUserInfo(settings: SWRConfiguration<UserInfo>): UserInfo | undefined;
export function useUserInfo(settings?: SWRConfiguration<UserInfo>): UserInfo | undefined {
  return useSWR<UserInfo>('/getUserInfo', { ...waiting, ...settings }).data;
}

/** The tags of the services that the user likes; nothing while switched off. */
export function useUserLikes(isOn = true, settings?: SWRConfiguration<string[]>): string[] | undefined {
  return useSWR<string[]>(isOn && '/getServicesLikes', { ...waiting, ...settings }).data;
}

/** Another user's public record; nothing without an id. */
export function useUser(
  id?: number | string | null,
  settings?: SWRConfiguration<PublicUser>,
): PublicUser | undefined {
  return useSWR<PublicUser>(id ? address`/user/${id}` : '', { ...waiting, ...settings }).data;
}

/** The operator's remote settings, which hardly ever change. */
export function useConfigurations(settings?: SWRConfiguration<Configurations>): SWRResponse<Configurations> {
  return useSWR<Configurations>('/getConfigurations', {
    fetcher: fetchUms,
    suspense: true,
    dedupingInterval: 90 * 60_000,
    revalidateOnFocus: false,
    revalidateOnReconnect: true,
    revalidateOnMount: true,
    shouldRetryOnError: false,
    ...settings,
  });
}

const risk = {
  suspense: true,
  dedupingInterval: 300,
  revalidateOnMount: true,
  revalidateOnFocus: true,
  revalidateOnReconnect: true,
  shouldRetryOnError: false,
} as const;

/** What the user may do right now. */
export function useUserRiskManagement(): UserRisk {
  return useSWR<UserRisk, Error, typeof risk>('/getRiskManagementStatus', fetchUms, risk).data;
}
