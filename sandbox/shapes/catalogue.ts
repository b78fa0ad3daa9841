import { money } from '../money/money.ts';
import { CUSTOM_PLAN, type Plan, type Service } from '../seeds/catalogue.ts';
import { state } from '../state.ts';
import { subscriptionPrice } from '../world/planPrice.ts';
import { serviceCover, serviceLogo } from './pictures.ts';

const descriptionIn = (language: string | null, { descriptions }: Service): string =>
  descriptions[language?.toLowerCase() ?? ''] ?? descriptions.en ?? '';

const plansOf = ({ tag }: Service) => state.plans.filter(({ serviceTag }) => serviceTag === tag);

/** A service of the catalogue, with price, relation and slots of its first plan. */
export function serviceShape(service: Service, language: string | null, currency: string) {
  const [plan] = plansOf(service);
  return {
    id: service.id,
    tag: service.tag,
    name: service.name,
    coverImage: serviceLogo(service.tag),
    canCreate: service.canCreate,
    subscribable: service.canJoin,
    showServiceCard: service.showServiceCard,
    linkToService: service.linkToService,
    secretsAllowed: service.secretTypes,
    categories: service.categories,
    category: service.categories[0],
    description: descriptionIn(language, service),
    type: service.tag === 'custom' ? 'custom' : 'standard',
    ...(plan && {
      price: plan.price === null ? null : money(plan.price, currency),
      relation: plan.relation,
      frequency: plan.duration.toLowerCase(),
      totalAvailability: plan.totalSlots,
    }),
  };
}

/**
 * A plan with the price of the whole subscription. Owners of custom groups choose price and slots themselves.
 */
export function planShape(plan: Plan, service: Service, language: string | null, currency: string) {
  const monthlyPrice = subscriptionPrice(plan);
  const months = plan.duration === 'ANNUAL' ? 12 : 1;
  return {
    id: plan.id,
    tag: plan.tag,
    name: plan.name,
    description: descriptionIn(language, service),
    categoryName: service.categories[0],
    currencyCode: currency,
    visibilityUpdatable: plan.visibilityUpdatable,
    freeTitle: plan.freeTitle,
    freeDescription: plan.freeDescription,
    coverImage: serviceCover(service.tag),
    frequency: monthlyPrice === null ? '' : plan.duration.toLowerCase(),
    ...(plan.id !== CUSTOM_PLAN && {
      categoryId: service.id,
      relation: plan.relation,
      totalSlots: plan.totalSlots,
      priceLimit: Math.ceil(monthlyPrice ?? plan.priceLimit * (plan.totalSlots + 1)) / 100,
    }),
    ...(monthlyPrice !== null && {
      duration: plan.duration,
      price: money(monthlyPrice, currency),
      showedPrice: money(monthlyPrice * months, currency),
    }),
  };
}

export const planInfo = (plan: Plan, service: Service, language: string | null) => ({
  description: descriptionIn(language, service),
  totalAvailability: plan.totalSlots,
  link: service.linkToService,
});
