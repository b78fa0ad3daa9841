import type { NewGroup } from '@/services/groups/createGroup';
import { FREE_MONTHS_PROMO_ID } from '@/services/groups/postFormRules';
import { UserStore } from '@/stores/UserStore';
import type { CreateStore } from '../CreateStore';

export function newGroupOf(form: typeof CreateStore): NewGroup {
  return {
    title: form.name,
    description: form.description,
    categoryId: form.category,
    totalAvailability: form.slots,
    price: form._computePriceIfNeeded,
    isPublic: form.isPublic,
    frequency: 'monthly',
    relation: form.relationship,
    subscription: form.timeframe === 'annual' ? 'ANNUAL' : 'MONTHLY',
    serviceId: Number(form.plan),
    lowServicesAvailability: UserStore.canStartServiceFreeMonths || undefined,
    promoId: form._hasFreeMonths ? FREE_MONTHS_PROMO_ID : undefined,
    coverData: form.image.file,
    coverLink: form.image.link,
  };
}
