import type { SharingService } from './catalogue';

/**
 * Why somebody can open no group of a service, in the words with which it would be refused: it is their second one, or
 * nobody can. Undefined where they can.
 */
export function creationRefusal(
  service: Partial<SharingService> | undefined,
  hasPlans: boolean,
): 'DUPLICATE_SHARE' | 'SERVICE_NOT_ALLOWED' | undefined {
  if (service?.canCreate === false && service.subscribable !== false) return 'DUPLICATE_SHARE';
  return hasPlans && service?.canCreate !== false ? undefined : 'SERVICE_NOT_ALLOWED';
}
