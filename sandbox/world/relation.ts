import type { Relation } from '../seeds/catalogue.ts';

const relations: Relation[] = ['ROOMMATE', 'FAMILY', 'FRIEND', 'TEAMMATE'];

/** The relation that a caller names, in small letters or capitals. */
export const readRelation = (text: unknown): Relation | null =>
  relations.find((one) => one === String(text).toUpperCase()) ?? null;
