import { sendMail } from '../outbox.ts';
import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { KnownElsewhere } from '../seeds/contacts.ts';
import { fullName } from '../shapes/people.ts';
import { state } from '../state.ts';
import { contactBetween, relate } from './contacts.ts';
import { newId } from './newId.ts';

type Provider = KnownElsewhere['provider'];

/** Without the country, which people leave out at home. */
const shortNumber = (phone: string | null | undefined): string => (phone ?? '').replace(/\D/g, '').slice(-9);

/** The account of somebody from an address book, if there is one. */
function accountOfKnown({ userId, email, phone }: KnownElsewhere): Account | undefined {
  const number = shortNumber(phone);
  return state.accounts.find(
    (one) =>
      one.id === userId ||
      (email && one.email === email) ||
      (number.length === 9 && shortNumber(one.cellphone) === number),
  );
}

/** Takes over what a provider says, or a phone. What was known before stays, with the invitations. */
export function keepAddressBook(
  { id: accountId }: Account,
  provider: Provider,
  people: Omit<KnownElsewhere, 'id' | 'accountId' | 'provider'>[],
): void {
  const isKnown = ({ email, phone, userId }: (typeof people)[number]) =>
    state.knownElsewhere.some(
      (one) =>
        one.accountId === accountId &&
        one.provider === provider &&
        [one.email, one.phone, one.userId].some((mark) => mark && [email, phone, userId].includes(mark)),
    );
  for (const person of people) {
    if (!isKnown(person)) state.knownElsewhere.push({ id: newId(), accountId, provider, ...person });
  }
}

/** By name. Of a phone only the numbers are known, so it has none but those with an account. */
export const addressBookOf = (account: Account, provider: Provider) =>
  state.knownElsewhere
    .filter((one) => one.accountId === account.id && one.provider === provider)
    .map((known) => ({ known, person: accountOfKnown(known) }))
    .filter(({ known, person }) => person !== account && (person || known.email))
    .map((one) => ({ ...one, name: one.person ? fullName(one.person) : one.known.fullname }))
    .sort((one, other) => one.name.localeCompare(other.name));

type Entry = ReturnType<typeof addressBookOf>[number];

/** Whoever was asked to become a contact counts as added. Somebody who has asked doesn't: to add them is to agree. */
export function isAdded(account: Account, { person }: Entry): boolean {
  const contact = person && contactBetween(account, person);
  return (
    contact?.status === 'CONNECTED' || (contact?.status === 'PENDING' && contact.accountId === account.id)
  );
}

export const isInvited = ({ known }: Entry): boolean => known.invitedAt !== undefined;

/** Adds who has an account, and writes to everybody else. Nobody hears of it twice. */
export function invite(account: Account, entry: Entry, callAddress: string): void {
  const { known, person } = entry;
  if (person) {
    if (!isAdded(account, entry)) relate(account, person, null);
    return;
  }
  if (isInvited(entry)) return;
  const email = known.email ?? refuse(404, 'CONTACT_NOT_FOUND');
  known.invitedAt = new Date().toISOString();
  const text = `${fullName(account)} would like to share subscriptions with you.`;
  sendMail(email, `${account.name} invites you to Mivelo`, text, new URL('/sign-up', callAddress).href);
}

/** People with an account whose numbers somebody has uploaded. */
export const phoneBookOf = (account: Account): Account[] =>
  addressBookOf(account, 'PHONE_BOOK').flatMap(({ person }) => person ?? []);
