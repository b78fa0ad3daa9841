import type { Group } from '../seeds/groups.ts';
import { serviceOf } from '../world/find.ts';
import { imageAddress, serviceCover } from './pictures.ts';

/** A group without a cover of its own shows the service's. */
export const coverOf = (group: Group): string =>
  group.image ? imageAddress(group.image) : serviceCover(serviceOf(group).tag);
