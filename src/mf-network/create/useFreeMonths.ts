import { useParameters } from '@/kit/hooks/useParameters';
import type { SharingService } from '@/services/groups/catalogue';
import { PromoTag } from '@/services/groups/PromoToken';
import { serviceOffer } from '@/services/groups/serviceOffer';
import { useUserPromo } from '../data/useUserPromo';
import type { WizardData } from './WizardStore';

/**
 * Whether the promotion in the URL pays the owner's share of this service. Either the service or the user can
 * be eligible. Undefined until loaded.
 */
export function useFreeMonths(
  service: SharingService | undefined,
): Pick<WizardData, 'hasFreeMonths' | 'retryFreeMonths'> {
  const isRequested = useParameters().text('promo') === PromoTag.FREE_MONTHS;
  const { data, error, mutate } = useUserPromo(isRequested ? PromoTag.FREE_MONTHS : '');
  if (!isRequested || !service) return { hasFreeMonths: false };
  if (serviceOffer.of(service.id).isActivable) return { hasFreeMonths: true };
  if (data === undefined) return { hasFreeMonths: undefined, retryFreeMonths: error && mutate };
  const { activable, details } = data ?? {};
  const tags = Object.values(details?.serviceGroupTag ?? {});
  return { hasFreeMonths: activable === true && tags.includes(service.tag) };
}
