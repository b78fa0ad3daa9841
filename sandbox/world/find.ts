import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Plan, Service } from '../seeds/catalogue.ts';
import type { Group } from '../seeds/groups.ts';
import { state } from '../state.ts';

/** The `find…` functions accept ids as numbers or text, and respond with 404 if there is no such record. */
export const findUser = (id: unknown): Account =>
  state.accounts.find((one) => one.id === Number(id)) ?? refuse(404, 'USER_NOT_FOUND');

/** Includes deleted accounts, which chats and payments of others refer to. */
export const findAccount = (id: unknown): Account =>
  state.formerAccounts.find((one) => one.id === Number(id)) ?? findUser(id);

export const findGroup = (id: unknown): Group =>
  state.groups.find((one) => one.id === Number(id)) ?? refuse(404, 'POST_NOT_FOUND');

export const planOf = (group: Pick<Group, 'planId'>): Plan =>
  state.plans.find(({ id }) => id === group.planId) ?? refuse(404, 'SERVICE_NOT_FOUND');

export const serviceOf = (group: Pick<Group, 'planId'>): Service => {
  const { serviceTag } = planOf(group);
  return state.services.find(({ tag }) => tag === serviceTag) ?? refuse(404, 'SERVICE_NOT_FOUND');
};
