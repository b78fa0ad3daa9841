import useSWR, { type SWRConfiguration, type SWRResponse } from 'swr';
import { urlPath } from '@/lib/urls';
import { fetchUms } from '@/services/fetchers';
import type { ApplicationSettings, Configurations, PublicUser, UserInfo, UserRisk } from '@/services/records';
import { getAuthorizationToken } from '@/services/session';

const defaults: SWRConfiguration = { fetcher: fetchUms, suspense: true, dedupingInterval: 3000 };

export function useUserInfo(): UserInfo;
export function useUserInfo(settings: SWRConfiguration<UserInfo>): UserInfo | undefined;
export function useUserInfo(settings?: SWRConfiguration<UserInfo>): UserInfo | undefined {
  return useSWR<UserInfo>('/getUserInfo', { ...defaults, ...settings }).data;
}

/** Tags of the services that the user likes. Undefined unless `isOn`. */
export function useUserLikes(isOn = true, settings?: SWRConfiguration<string[]>): string[] | undefined {
  return useSWR<string[]>(isOn && '/getServicesLikes', { ...defaults, ...settings }).data;
}

/** Another user's public profile, with the error if the request fails. */
export const useUserResponse = (
  id?: number | string | null,
  settings?: SWRConfiguration<PublicUser>,
): SWRResponse<PublicUser> =>
  useSWR<PublicUser>(id ? urlPath`/user/${id}` : '', { ...defaults, ...settings });

/** Another user's public profile. Undefined without an ID. */
export const useUser = (...args: Parameters<typeof useUserResponse>): PublicUser | undefined =>
  useUserResponse(...args).data;

/**
 * Remote settings of the operator, which rarely change. Without `isOn`, e.g. for guests, sends no request.
 */
export function useConfigurations(
  settings?: SWRConfiguration<Configurations>,
  isOn = true,
): SWRResponse<Configurations> {
  return useSWR<Configurations>(isOn && '/getConfigurations', {
    fetcher: fetchUms,
    suspense: true,
    dedupingInterval: 90 * 60_000,
    revalidateOnFocus: false,
    revalidateOnReconnect: true,
    revalidateOnMount: true,
    ...settings,
  });
}

const freshDefaults: SWRConfiguration = {
  suspense: true,
  dedupingInterval: 300,
  revalidateOnMount: true,
  revalidateOnFocus: true,
  revalidateOnReconnect: true,
};

/** What the user is currently allowed to do. */
export function useUserRiskManagement(): UserRisk;
export function useUserRiskManagement(settings: SWRConfiguration<UserRisk>): UserRisk | undefined;
export function useUserRiskManagement(settings?: SWRConfiguration<UserRisk>): UserRisk | undefined {
  return useSWR<UserRisk>('/getRiskManagementStatus', { ...freshDefaults, fetcher: fetchUms, ...settings })
    .data;
}

/** Guests have no stored settings. */
async function fetchApplicationSettings(path: string): Promise<ApplicationSettings> {
  return (await getAuthorizationToken()) ? fetchUms(path) : { mobileBandwidthSavings: false };
}

export function useApplicationSettings(): ApplicationSettings;
export function useApplicationSettings(
  settings: SWRConfiguration<ApplicationSettings>,
): SWRResponse<ApplicationSettings>;
export function useApplicationSettings(settings?: SWRConfiguration<ApplicationSettings>) {
  const response = useSWR<ApplicationSettings>('/getApplicationSettings', {
    ...freshDefaults,
    fetcher: fetchApplicationSettings,
    ...settings,
  });
  return settings ? response : response.data;
}
