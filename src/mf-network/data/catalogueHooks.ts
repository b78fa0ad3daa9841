import { useMemo } from 'react';
import type { SWRConfiguration } from 'swr';
import { address, withQuery } from '@/lib/address';
import { readPlans, readServices, type ServicePlan, type SharingService } from '@/services/groups/catalogue';
import { useIsPublic } from '../useIsPublic';
import { useNetworkFetch } from './useNetworkFetch';

/** The catalogue hardly ever changes. */
const settings = { dedupingInterval: 30_000 };

/** A screen that shows the rest without an answer doesn't wait. */
type Waiting = Pick<SWRConfiguration, 'suspense'>;

/** What can be shared. */
export function useServices(path = '/carousel/getServices', waiting?: Waiting): SharingService[] | undefined {
  const { data } = useNetworkFetch<SharingService[]>(path, { ...settings, ...waiting });
  return useMemo(() => data && readServices(data), [data]);
}

/** The services that guests of a country see, or without one those of the user. Guests wait until theirs is known. */
export function useServicesForMarket(
  marketCountry?: string,
  waiting?: Waiting,
): SharingService[] | undefined {
  const own = useIsPublic() ? '' : undefined;
  const path = marketCountry && address`/carousel/publicGetServices?marketCountry=${marketCountry}`;
  return useServices(path || own, waiting);
}

export function useServicesByCategories(
  path = '/carousel/getServicesByCategories',
): Record<string, SharingService[]> {
  const { data } = useNetworkFetch<Record<string, SharingService[]>>(path, settings);
  const categories = Object.entries(data ?? {});
  return Object.fromEntries(categories.map(([category, services]) => [category, readServices(services)]));
}

export const plansPath = (tag: string): string =>
  address`/sharingServices/plans?tag=${tag}&onlyActivable=true`;

/** The plans of a service with which a group can be opened. */
export function usePlans(tag = ''): ServicePlan[] | undefined {
  const { data } = useNetworkFetch<ServicePlan[]>(plansPath(tag), settings);
  return useMemo(() => data && readPlans(data), [data]);
}

/** What a plan offers, in the words of a language. */
interface PlanInfo {
  description?: string;
  totalAvailability?: number;
  link?: string;
}

/** Nothing is asked without a request. */
export const usePlanInfo = (
  request: { serviceId: number; language: string } | undefined,
  path = '/sharingServices/planInfo',
): PlanInfo | undefined =>
  useNetworkFetch<PlanInfo>(request && withQuery(path, request), { ...settings, suspense: false }).data;
