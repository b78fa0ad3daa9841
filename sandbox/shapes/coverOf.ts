import type { Group } from '../seeds/groups.ts';
import { serviceOf } from '../world/find.ts';
import { imageUrl, serviceCover } from './pictures.ts';

/**
 * Groups without an image use one of the eight covers of their service, so that neighbours in a list differ.
 */
export const coverOf = (group: Group): string =>
  group.image ? imageUrl(group.image) : serviceCover(`${serviceOf(group).tag}-${group.id % 8}`);
