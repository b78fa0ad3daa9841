export interface Service {
  id: number;
  tag: string;
  name: string;
  categories: string[];
  canCreate: boolean;
  canJoin: boolean;
  /** Shown in the row of services on the first screen. */
  showServiceCard: boolean;
  /** Log-in page of the service. Null if members need a link from the owner instead. */
  linkToService: string | null;
  secretTypes: SecretType[];
  /** By language. */
  descriptions: Record<string, string>;
}

export type SecretType = 'USERNAME_AND_PASSWORD' | 'ADDRESS';

export interface Plan {
  id: number;
  tag: string;
  serviceTag: string;
  name: string;
  duration: 'MONTHLY' | 'ANNUAL';
  relation: Relation;
  totalSlots: number;
  /**
   * Price of a slot, in cents of the market's currency. If null, the owner chooses it, up to `priceLimit`.
   */
  price: number | null;
  /**
   * Maximum price of a slot in the app's form, in cents. High enough for a whole year, as the owner may pay
   * annually.
   */
  priceLimit: number;
  visibilityUpdatable: boolean;
  /** Whether owners may change the title that comes with the plan. */
  freeTitle: boolean;
  /** Whether owners may change the description that comes with the plan. */
  freeDescription: boolean;
}

export type Relation = 'ROOMMATE' | 'FAMILY' | 'FRIEND' | 'TEAMMATE';

/** Plan of custom groups, which share a service that isn't listed. The app relies on this id. */
export const CUSTOM_PLAN = 1;

export type ServiceTexts = [en: string, it: string, es: string, pt: string];

export function newService(
  id: number,
  tag: string,
  name: string,
  categories: string[],
  [en, it, es, pt]: ServiceTexts,
  overrides: Partial<Service> = {},
): Service {
  return {
    id,
    tag,
    name,
    categories,
    canCreate: true,
    canJoin: true,
    showServiceCard: true,
    linkToService: null,
    secretTypes: ['USERNAME_AND_PASSWORD'],
    descriptions: { en, it, es, pt },
    ...overrides,
  };
}

export const newPlan = (
  id: number,
  serviceTag: string,
  name: string,
  totalSlots: number,
  price: number | null,
  overrides: Partial<Plan> = {},
): Plan => ({
  id,
  tag: name.toLowerCase().replaceAll(/\W+/g, '_'),
  serviceTag,
  name,
  duration: 'MONTHLY',
  relation: 'FAMILY',
  totalSlots,
  price,
  priceLimit: price ?? 2500,
  visibilityUpdatable: true,
  freeTitle: false,
  freeDescription: true,
  ...overrides,
});
