import { useMemo } from 'react';
import type { SWRConfiguration } from 'swr';
import { urlPath, withQuery } from '@/lib/urls';
import { readPlans, readServices, type ServicePlan, type SharingService } from '@/services/groups/catalogue';
import { useIsPublic } from '../useIsPublic';
import { useNetworkFetch } from './useNetworkFetch';

/** The catalogue rarely changes. */
const swrOptions = { dedupingInterval: 30_000 };

/** `suspense: false` is for screens that can render without the data. */
type SuspenseOption = Pick<SWRConfiguration, 'suspense'>;

export function useServices(
  path = '/carousel/getServices',
  options?: SuspenseOption,
): SharingService[] | undefined {
  const { data } = useNetworkFetch<SharingService[]>(path, { ...swrOptions, ...options });
  return useMemo(() => data && readServices(data), [data]);
}

/**
 * Services available in a country, by default that of the user. Undefined for guests until their country is
 * known.
 */
export function useServicesForMarket(
  marketCountry?: string,
  options?: SuspenseOption,
): SharingService[] | undefined {
  const defaultPath = useIsPublic() ? '' : undefined;
  const path = marketCountry && urlPath`/carousel/publicGetServices?marketCountry=${marketCountry}`;
  return useServices(path || defaultPath, options);
}

export function useServicesByCategories(
  path = '/carousel/getServicesByCategories',
): Record<string, SharingService[]> {
  const { data } = useNetworkFetch<Record<string, SharingService[]>>(path, swrOptions);
  const categories = Object.entries(data ?? {});
  return Object.fromEntries(categories.map(([category, services]) => [category, readServices(services)]));
}

export const plansPath = (tag: string): string =>
  urlPath`/sharingServices/plans?tag=${tag}&onlyActivable=true`;

/** Plans of a service that allow creating a group. */
export function usePlans(tag = ''): ServicePlan[] | undefined {
  const { data } = useNetworkFetch<ServicePlan[]>(plansPath(tag), swrOptions);
  return useMemo(() => data && readPlans(data), [data]);
}

interface PlanInfo {
  description?: string;
  totalAvailability?: number;
  link?: string;
}

/** Sends no request while `request` is undefined. */
export const usePlanInfo = (
  request: { serviceId: number; language: string } | undefined,
  path = '/sharingServices/planInfo',
): PlanInfo | undefined =>
  useNetworkFetch<PlanInfo>(request && withQuery(path, request), { ...swrOptions, suspense: false }).data;
