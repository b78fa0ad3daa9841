import type { Account } from '../seeds/accounts.ts';
import { state } from '../state.ts';
import { contactBetween } from '../world/contacts.ts';
import { trustOf } from '../world/missions.ts';
import { statusOfGroup } from '../world/standing.ts';
import { pictureOf } from './pictures.ts';

export const fullName = ({ name, surname }: Pick<Account, 'name' | 'surname'>): string =>
  `${name} ${surname}`.trim();

/** Somebody as group pages and cards show people. */
export const personShape = (account: Account) => ({
  id: account.id,
  name: account.name,
  surname: account.surname,
  image: pictureOf(account),
  trust: trustOf(account),
});

/** Somebody in a row of faces, or in a list of contacts. */
export const faceShape = (account: Account) => ({
  userId: account.id,
  name: account.name,
  surname: account.surname,
  imagePath: pictureOf(account),
});

/** What the viewer and somebody else are to each other. */
export function relationShape(viewer: Account, other: Account) {
  const contact = contactBetween(viewer, other);
  return {
    status: contact?.status ?? 'NOT_CONNECTED',
    relation: contact?.relation ?? null,
    sentBy: contact?.accountId ?? null,
  };
}

/** Somebody found by a search for people. */
export const personHit = (account: Account, viewer: Account) => ({
  userId: account.id,
  fullname: fullName(account),
  imagePath: pictureOf(account),
  trust: trustOf(account),
  relation: contactBetween(viewer, account)?.relation ?? undefined,
  groupsInfo: Object.fromEntries(
    state.groups
      .filter((group) => group.ownerId === account.id && group.isPublic && statusOfGroup(group) === 'active')
      .map(({ id, title }) => [id, title]),
  ),
  avgResponseTime: account.responseMinutes ?? undefined,
  lastSession: account.lastSession,
});
