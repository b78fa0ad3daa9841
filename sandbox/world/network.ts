import type { Account } from '../seeds/accounts.ts';
import type { Group } from '../seeds/groups.ts';
import { state } from '../state.ts';
import { findAccount } from './find.ts';
import { isActive, isOutside } from './standing.ts';

/** Live lessons have their own page, so the lists of groups leave them out. */
export const isExperience = ({ id }: Group): boolean =>
  JSON.parse(state.configurations['frontEnd.experiences'] || '[]').includes(id);

/** Open groups of a market, newest first. */
export const groupsOfMarket = (marketCountry: string): Group[] =>
  state.groups
    .filter((group) => group.marketCountry === marketCountry.toUpperCase() && group.isPublic)
    .filter((group) => isActive(group) && !isExperience(group))
    .filter((group) => findAccount(group.ownerId).risk.showGroupsInNetwork)
    .sort((one, other) => other.createdAt.localeCompare(one.createdAt));

/** True for visitors and former members if the group accepts no join requests or isn't approved yet. */
export const isHiddenFrom = (group: Group, viewer: Account | undefined): boolean =>
  (group.isHidden || !group.isVerified) && (!viewer || isOutside(viewer, group));
