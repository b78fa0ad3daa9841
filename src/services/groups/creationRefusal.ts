import type { SharingService } from './catalogue';

/**
 * Returns why the user can't create a group of a service, as the service's error code: they already have one,
 * or it can't be shared. Undefined if they can.
 */
export function creationRefusal(
  service: Partial<SharingService> | undefined,
  hasPlans: boolean,
): 'DUPLICATE_SHARE' | 'SERVICE_NOT_ALLOWED' | undefined {
  if (service?.canCreate === false && service.subscribable !== false) return 'DUPLICATE_SHARE';
  return hasPlans && service?.canCreate !== false ? undefined : 'SERVICE_NOT_ALLOWED';
}
