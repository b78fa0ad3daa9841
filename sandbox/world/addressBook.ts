import { sendMail } from '../outbox.ts';
import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { ImportedContact } from '../seeds/contacts.ts';
import { fullName } from '../shapes/people.ts';
import { state } from '../state.ts';
import { addContact, contactBetween } from './contacts.ts';
import { newId } from './newId.ts';

type Provider = ImportedContact['provider'];

/** The last nine digits, because contacts are often saved without a country code. */
const shortNumber = (phone: string | null | undefined): string => (phone ?? '').replace(/\D/g, '').slice(-9);

function accountOfContact({ userId, email, phone }: ImportedContact): Account | undefined {
  const number = shortNumber(phone);
  return state.accounts.find(
    (account) =>
      account.id === userId ||
      (email && account.email === email) ||
      (number.length === 9 && shortNumber(account.cellphone) === number),
  );
}

/** Adds new contacts. Known contacts keep their ids and invitations. */
export function saveContacts(
  { id: accountId }: Account,
  provider: Provider,
  people: Omit<ImportedContact, 'id' | 'accountId' | 'provider'>[],
): void {
  const isKnown = ({ email, phone, userId }: (typeof people)[number]) =>
    state.importedContacts.some(
      (contact) =>
        contact.accountId === accountId &&
        contact.provider === provider &&
        [contact.email, contact.phone, contact.userId].some(
          (contactKey) => contactKey && [email, phone, userId].includes(contactKey),
        ),
    );
  for (const person of people) {
    if (!isKnown(person)) state.importedContacts.push({ id: newId(), accountId, provider, ...person });
  }
}

/** Contacts sorted by name. Leaves out phone contacts without an account, whose names are unknown. */
export const addressBookOf = (account: Account, provider: Provider) =>
  state.importedContacts
    .filter((one) => one.accountId === account.id && one.provider === provider)
    .map((known) => ({ known, person: accountOfContact(known) }))
    .filter(({ known, person }) => person !== account && (person || known.email))
    .map((entry) => ({ ...entry, name: entry.person ? fullName(entry.person) : entry.known.fullname }))
    .sort((one, other) => one.name.localeCompare(other.name));

type Entry = ReturnType<typeof addressBookOf>[number];

/**
 * True for contacts and people with a pending request from the account. False for people who have sent a
 * request themselves: adding them accepts it.
 */
export function isAdded(account: Account, { person }: Entry): boolean {
  const contact = person && contactBetween(account, person);
  return (
    contact?.status === 'CONNECTED' || (contact?.status === 'PENDING' && contact.accountId === account.id)
  );
}

export const isInvited = ({ known }: Entry): boolean => known.invitedAt !== undefined;

/** Sends users a contact request and others an email, unless this has happened before. */
export function inviteContact(account: Account, entry: Entry, requestUrl: string): void {
  const { known, person } = entry;
  if (person) {
    if (!isAdded(account, entry)) addContact(account, person, null);
    return;
  }
  if (isInvited(entry)) return;
  const email = known.email ?? refuse(404, 'CONTACT_NOT_FOUND');
  known.invitedAt = new Date().toISOString();
  const text = `${fullName(account)} would like to share subscriptions with you.`;
  sendMail(email, `${account.name} invites you to Mivelo`, text, new URL('/sign-up', requestUrl).href);
}

/** Users whose phone numbers the account has uploaded. */
export const phoneBookOf = (account: Account): Account[] =>
  addressBookOf(account, 'PHONE_BOOK').flatMap(({ person }) => person ?? []);
