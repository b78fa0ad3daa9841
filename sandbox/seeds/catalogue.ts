/** What can be shared: a service that people know, with the plans that its provider sells. */
export interface Service {
  id: number;
  tag: string;
  name: string;
  categories: string[];
  /** Whether people may create groups for it, and ask to join them. */
  canCreate: boolean;
  canJoin: boolean;
  /** Stands in the row of services on the first screen. */
  showServiceCard: boolean;
  /** Where one logs in, when members need no link from the owner. */
  linkToService: string | null;
  /** Kinds of credentials that its groups may keep. */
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
  /** Slots for members, at most. */
  totalSlots: number;
  /** What a slot costs, in cents of the market's currency; null lets the owner choose, up to the limit. */
  price: number | null;
  /** Has room for a whole year, as the owner may pay by it. */
  priceLimit: number;
  visibilityUpdatable: boolean;
  freeTitle: boolean;
  freeDescription: boolean;
}

/** What ties the members of a group to its owner. */
export type Relation = 'ROOMMATE' | 'FAMILY' | 'FRIEND' | 'TEAMMATE';

/** The plan of groups that share something of no listed service. The app knows it by this number. */
export const CUSTOM_PLAN = 1;

export type Texts = [en: string, it: string, es: string, pt: string];

export function service(
  id: number,
  tag: string,
  name: string,
  categories: string[],
  [en, it, es, pt]: Texts,
  given: Partial<Service> = {},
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
    ...given,
  };
}

export const plan = (
  id: number,
  serviceTag: string,
  name: string,
  totalSlots: number,
  price: number | null,
  given: Partial<Plan> = {},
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
  ...given,
});
