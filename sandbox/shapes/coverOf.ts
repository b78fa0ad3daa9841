import type { Group } from '../seeds/groups.ts';
import { serviceOf } from '../world/find.ts';
import { imageAddress, serviceCover } from './pictures.ts';

/** A group without a cover of its own has one of its service's, not the same as its neighbours. */
export const coverOf = (group: Group): string =>
  group.image ? imageAddress(group.image) : serviceCover(`${serviceOf(group).tag}-${group.id % 8}`);
