import { useParameters } from '@/kit/hooks/useParameters';
import { useUserPromo } from '../data/useUserPromo';

const FREE_FOREVER = 'free_4_ever';

/** The user has come through a promotion that pays the owner's share of this service. */
export function useIsFreeForever(route: string): boolean {
  const { text } = useParameters();
  const promo = useUserPromo(text('promo') === FREE_FOREVER ? FREE_FOREVER : '');
  return promo?.activable === true && Object.values(promo.details?.serviceGroupTag ?? {}).includes(route);
}
