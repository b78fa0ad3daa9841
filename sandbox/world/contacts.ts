import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Relation } from '../seeds/catalogue.ts';
import type { Contact } from '../seeds/contacts.ts';
import type { Notification } from '../seeds/notifications.ts';
import { pictureOf } from '../shapes/pictures.ts';
import { state } from '../state.ts';
import { newId } from './newId.ts';
import { notify } from './notify.ts';
import { readRelation } from './relation.ts';

type Person = Pick<Account, 'id'>;

const isOf = (person: Person, { accountId, friendId }: Contact): boolean =>
  accountId === person.id || friendId === person.id;

export const contactBetween = (one: Person, other: Person): Contact | undefined =>
  state.contacts.find((contact) => isOf(one, contact) && isOf(other, contact));

export function contactsOf(person: Person): Account[] {
  const known = state.contacts.filter((one) => one.status === 'CONNECTED' && isOf(person, one));
  const ids = known.map(({ accountId, friendId }) => (accountId === person.id ? friendId : accountId));
  return state.accounts.filter(({ id }) => ids.includes(id));
}

/** Asks somebody to become a contact, or changes what the two already are to each other. */
export function relate(account: Account, friend: Account, relation: Relation | null): void {
  if (friend.id === account.id) refuse(400, 'INVALID_RELATIONS');
  const known = contactBetween(account, friend);
  if (known && known.status !== 'DECLINED') {
    known.relation = relation ?? known.relation;
    return;
  }
  // Who was refused may ask again.
  state.contacts = state.contacts.filter((one) => one !== known);
  const { name, id: userId } = account;
  notify(friend.id, 'NewContactRequest', { name, userId, image: pictureOf(account) });
  state.contacts.push({
    id: newId(),
    accountId: account.id,
    friendId: friend.id,
    relation,
    status: 'PENDING',
    createdAt: new Date().toISOString(),
  });
}

/** Whoever was asked says yes or no; a new relation between contacts is answered in the same way. */
export function answerContact(account: Account, sender: Person, isAccepted: boolean): void {
  const contact = contactBetween(account, sender);
  const isAsked = (one: Notification) =>
    one.accountId === account.id &&
    one.data.userId === sender.id &&
    /(NewContactRequest|NewUserRelationUpdate)$/.test(one.type);
  const request = state.notifications.find(isAsked);
  if (!contact || (contact.status !== 'PENDING' && !request)) refuse(404, 'REQUEST_NOT_FOUND');
  state.notifications = state.notifications.filter((one) => !isAsked(one));
  if (contact.status === 'PENDING') contact.status = isAccepted ? 'CONNECTED' : 'DECLINED';
  else if (isAccepted) contact.relation = readRelation(request?.data.relation) ?? contact.relation;
}
