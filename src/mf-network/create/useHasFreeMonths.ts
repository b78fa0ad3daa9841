import { useParameters } from '@/kit/hooks/useParameters';
import type { SharingService } from '@/services/groups/catalogue';
import { PromoTag } from '@/services/groups/PromoToken';
import { serviceOffer } from '@/services/groups/serviceOffer';
import { useUserPromo } from '../data/useUserPromo';

/**
 * Whether the promotion in the URL pays the owner's share of this service. Either the service or the user can
 * be eligible. Undefined until loaded.
 */
export function useHasFreeMonths(service: SharingService | undefined): boolean | undefined {
  const isRequested = useParameters().text('promo') === PromoTag.FREE_MONTHS;
  const promotion = useUserPromo(isRequested ? PromoTag.FREE_MONTHS : '');
  if (!isRequested || !service) return false;
  if (serviceOffer.of(service.id).isActivable) return true;
  if (promotion === undefined) return undefined;
  const { activable, details } = promotion ?? {};
  return activable === true && Object.values(details?.serviceGroupTag ?? {}).includes(service.tag);
}
