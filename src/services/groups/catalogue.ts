import type { MoneyLike } from '@/lib/Money';
import type { SecretType } from './Group';
import type { RelationKind } from './postFormRules';

/** A service that can be shared. The one with the tag "custom" stands for whatever else people share. */
export interface SharingService {
  id: number;
  tag: string;
  name: string;
  coverImage: string | null;
  /** People may create a group of it. */
  canCreate: boolean;
  showServiceCard: boolean;
  /** When set, its log-in form asks for no link. */
  linkToService?: string | null;
  secretsAllowed?: Record<string, SecretType> | SecretType[] | null;
  subscribable?: boolean;
  category?: string | null;
  /** The first one gives it its icon. */
  categories?: string[] | null;
  price?: MoneyLike | number | null;
  relation?: RelationKind | null;
  frequency?: string | null;
  description?: string | null;
  totalAvailability?: number | null;
  type?: string | null;
  /** A new user has marked it in the welcome. */
  save?: boolean;
}

/** The plan of whatever isn't in the catalogue: its owner says what it is. */
export const CUSTOM_PLAN = 1;

/** A plan of a service, as its provider sells it. */
export interface ServicePlan {
  id: number;
  tag: string;
  name: string;
  description: string | null;
  categoryId?: number;
  frequency: string;
  relation: RelationKind | null;
  /** How it is paid; missing where its owner says it. */
  duration?: 'MONTHLY' | 'ANNUAL';
  visibilityUpdatable?: boolean;
  freeTitle?: boolean;
  freeDescription?: boolean;
  totalSlots?: number | null;
  /** For a month. */
  priceLimit?: number | null;
  currencyCode?: string;
  /** What the whole subscription costs a month; nothing where its owner says it. */
  price?: MoneyLike | null;
  /** The same for as long as the provider asks for it: a month or a year. */
  showedPrice?: MoneyLike | null;
  coverImage?: string | null;
}

/** "all" comes first and stands for every category. */
export interface ServiceCategory {
  category: string;
  description: string;
  id: number;
}
