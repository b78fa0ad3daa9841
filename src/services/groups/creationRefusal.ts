import type { SharingService } from './catalogue';

/**
 * Returns an error code of the back end if the user can't create a group of a service: they already have one,
 * or the service can't be shared. Otherwise returns undefined.
 */
export function creationRefusal(
  service: Partial<SharingService> | undefined,
  hasPlans: boolean,
): 'DUPLICATE_SHARE' | 'SERVICE_NOT_ALLOWED' | undefined {
  if (service?.canCreate === false && service.subscribable !== false) return 'DUPLICATE_SHARE';
  return hasPlans && service?.canCreate !== false ? undefined : 'SERVICE_NOT_ALLOWED';
}
