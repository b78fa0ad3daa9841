import { isMoneyLike, type MoneyLike } from '@/lib/Money';
import type { SecretType } from './Group';
import type { RelationKind } from './postFormRules';

/** A service that users can share. The tag "custom" is for services outside the catalogue. */
export interface SharingService {
  id: number;
  tag: string;
  name: string;
  coverImage?: string;
  canCreate: boolean;
  showServiceCard: boolean;
  /** Link to the service. If set, the form for the credentials has no field for a link. */
  linkToService?: string;
  secretsAllowed?: Record<string, SecretType> | SecretType[];
  subscribable?: boolean;
  category?: string;
  /** The first category determines the icon. */
  categories?: string[];
  price?: MoneyLike | number;
  relation?: RelationKind;
  frequency?: string;
  description?: string;
  totalAvailability?: number;
  type?: string;
  /** Whether the user has selected the service during the onboarding. */
  save?: boolean;
}

/** Reads the services of a response. Those without a name or a tag are left out. */
export const readServices = (response: object | null | undefined): SharingService[] =>
  Object.values(response ?? {}).filter(({ tag, name }: Partial<SharingService>) => tag && name);

/** Id of the plan for services outside the catalogue. */
export const CUSTOM_PLAN = 1;

export interface ServicePlan {
  id: number;
  tag: string;
  name: string;
  description?: string;
  categoryId?: number;
  /** Determines the icon. */
  categoryName?: string;
  frequency: string;
  relation?: RelationKind;
  /** Billing period of the subscription; undefined if the owner chooses it. */
  duration?: 'MONTHLY' | 'ANNUAL';
  visibilityUpdatable?: boolean;
  freeTitle?: boolean;
  freeDescription?: boolean;
  totalSlots?: number;
  /** Maximum price per month. */
  priceLimit?: number;
  currencyCode?: string;
  /** Monthly price of the whole subscription; undefined if the owner sets it. */
  price?: MoneyLike;
  /** Like `price`, but for the provider's billing period: a month or a year. */
  showedPrice?: MoneyLike;
  coverImage?: string;
}

/**
 * Reads the plans of a response. Leaves out prices without an amount. Leaves out plans without a name, unless
 * there is only one plan.
 */
export function readPlans(response: object | null | undefined): ServicePlan[] {
  const plans: ServicePlan[] = Object.values(response ?? {}).filter(({ id }) => id);
  return plans
    .filter(({ name }) => name || plans.length === 1)
    .map(({ price, showedPrice, relation, ...plan }) => ({
      ...plan,
      // The service may send it in lower case.
      ...(relation && { relation: relation.toUpperCase() as RelationKind }),
      ...(isMoneyLike(price) && { price }),
      ...(isMoneyLike(showedPrice) && { showedPrice }),
    }));
}

/** A category of services. The first one is "all". */
export interface ServiceCategory {
  category: string;
  description: string;
  id: number;
}
