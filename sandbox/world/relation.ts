import type { Relation } from '../seeds/catalogue.ts';

const relations: Relation[] = ['ROOMMATE', 'FAMILY', 'FRIEND', 'TEAMMATE'];

/** Ignores the case, and returns null for unknown relations. */
export const readRelation = (text: unknown): Relation | null =>
  relations.find((one) => one === String(text).toUpperCase()) ?? null;
