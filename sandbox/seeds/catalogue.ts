/** What can be shared: a service that people know, with the plans that its provider sells. */
export interface Service {
  id: number;
  tag: string;
  name: string;
  category: string;
  coverImage: string;
  /** Whether the app still lets people open groups for it. */
  canCreate: boolean;
  linkToService: string | null;
  /** Kinds of credentials that its groups may keep. */
  secretTypes: string[];
}

export interface Plan {
  id: number;
  serviceTag: string;
  name: string;
  description: string;
  duration: 'MONTHLY' | 'ANNUAL';
  relation: Relation;
  totalSlots: number;
  /** The most that a slot may cost, in cents of the market's currency. */
  priceLimit: number;
  visibilityUpdatable: boolean;
  freeTitle: boolean;
  freeDescription: boolean;
}

/** What ties the members of a group to its owner. */
export type Relation = 'ROOMMATE' | 'FAMILY' | 'FRIEND' | 'TEAMMATE';

export const catalogueSeeds = () => ({
  services: [] as Service[],
  plans: [] as Plan[],
});
