import { money } from '../money/money.ts';
import type { Plan, Service } from '../seeds/catalogue.ts';
import { state } from '../state.ts';
import { serviceCover } from './pictures.ts';

const textIn = (language: string | null, { descriptions }: Service): string =>
  descriptions[language?.toLowerCase() ?? ''] ?? descriptions.en ?? '';

const plansOf = ({ tag }: Service) => state.plans.filter(({ serviceTag }) => serviceTag === tag);

/** A service of the catalogue, with what its first plan says of all. */
export function serviceShape(service: Service, language: string | null, currency: string) {
  const [plan] = plansOf(service);
  return {
    id: service.id,
    tag: service.tag,
    name: service.name,
    coverImage: serviceCover(service.tag),
    canCreate: service.canCreate,
    subscribable: service.canJoin,
    showServiceCard: service.showServiceCard,
    linkToService: service.linkToService,
    secretsAllowed: service.secretTypes,
    categories: service.categories,
    category: service.categories[0],
    description: textIn(language, service),
    type: service.tag === 'custom' ? 'custom' : 'standard',
    ...(plan && {
      price: plan.price === null ? null : money(plan.price, currency),
      relation: plan.relation,
      frequency: plan.duration.toLowerCase(),
      totalAvailability: plan.totalSlots,
    }),
  };
}

export function planShape(plan: Plan, service: Service, language: string | null, currency: string) {
  const price = plan.price === null ? undefined : money(plan.price, currency);
  return {
    id: plan.id,
    tag: plan.tag,
    name: plan.name,
    description: textIn(language, service),
    categoryId: service.id,
    categoryName: service.categories[0],
    frequency: plan.price === null ? '' : plan.duration.toLowerCase(),
    duration: plan.duration,
    relation: plan.relation,
    totalSlots: plan.totalSlots,
    price,
    showedPrice: price,
    currencyCode: currency,
    priceLimit: plan.priceLimit / 100,
    visibilityUpdatable: plan.visibilityUpdatable,
    freeTitle: plan.freeTitle,
    freeDescription: plan.freeDescription,
    coverImage: serviceCover(service.tag),
  };
}

/** What a guest reads about the service behind a group. */
export const planInfo = (plan: Plan, service: Service, language: string | null) => ({
  description: textIn(language, service),
  totalAvailability: plan.totalSlots,
  link: service.linkToService,
});
