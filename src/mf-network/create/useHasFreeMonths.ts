import { useParameters } from '@/kit/hooks/useParameters';
import { PromoTag } from '@/services/groups/PromoToken';
import { useUserPromo } from '../data/useUserPromo';

/** The user has come through a promotion that pays the owner's share of this service. */
export function useHasFreeMonths(route: string): boolean {
  const { text } = useParameters();
  const promo = useUserPromo(text('promo') === PromoTag.FREE_MONTHS ? PromoTag.FREE_MONTHS : '');
  return promo?.activable === true && Object.values(promo.details?.serviceGroupTag ?? {}).includes(route);
}
