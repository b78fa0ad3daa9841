import { isMoneyLike, type MoneyLike } from '@/lib/Money';
import type { SecretType } from './Group';
import type { RelationKind } from './postFormRules';

/** A service that can be shared. The one with the tag "custom" stands for whatever else people share. */
export interface SharingService {
  id: number;
  tag: string;
  name: string;
  coverImage?: string;
  /** People may create a group of it. */
  canCreate: boolean;
  showServiceCard: boolean;
  /** When set, its log-in form asks for no link. */
  linkToService?: string;
  secretsAllowed?: Record<string, SecretType> | SecretType[];
  subscribable?: boolean;
  category?: string;
  /** The first one gives it its icon. */
  categories?: string[];
  price?: MoneyLike | number;
  relation?: RelationKind;
  frequency?: string;
  description?: string;
  totalAvailability?: number;
  type?: string;
  /** A new user has marked it in the welcome. */
  save?: boolean;
}

/** The services of an answer. One without a name or a tag can't be shown. */
export const readServices = (answer: object | null | undefined): SharingService[] =>
  Object.values(answer ?? {}).filter(({ tag, name }: Partial<SharingService>) => tag && name);

/** The plan of whatever isn't in the catalogue: its owner says what it is. */
export const CUSTOM_PLAN = 1;

/** A plan of a service, as its provider sells it. */
export interface ServicePlan {
  id: number;
  tag: string;
  name: string;
  description?: string;
  categoryId?: number;
  /** Gives it its icon. */
  categoryName?: string;
  frequency: string;
  relation?: RelationKind;
  /** How it is paid; missing where its owner says it. */
  duration?: 'MONTHLY' | 'ANNUAL';
  visibilityUpdatable?: boolean;
  freeTitle?: boolean;
  freeDescription?: boolean;
  totalSlots?: number;
  /** For a month. */
  priceLimit?: number;
  currencyCode?: string;
  /** What the whole subscription costs a month; nothing where its owner says it. */
  price?: MoneyLike;
  /** The same for as long as the provider asks for it: a month or a year. */
  showedPrice?: MoneyLike;
  coverImage?: string;
}

/** The plans of an answer. Of several, one without a name can't be chosen; a price without an amount is said by the owner. */
export function readPlans(answer: object | null | undefined): ServicePlan[] {
  const plans: ServicePlan[] = Object.values(answer ?? {}).filter(({ id }) => id);
  return plans
    .filter(({ name }) => name || plans.length === 1)
    .map(({ price, showedPrice, ...plan }) => ({
      ...plan,
      ...(isMoneyLike(price) && { price }),
      ...(isMoneyLike(showedPrice) && { showedPrice }),
    }));
}

/** "all" comes first and stands for every category. */
export interface ServiceCategory {
  category: string;
  description: string;
  id: number;
}
