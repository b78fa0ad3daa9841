import { readPhoneBook, requestContactsAccess } from '@/device/phoneBook';
import { matchesSearch } from '@/lib/matchesSearch';
import type { ImportContact } from './ImportProvider';

/** Reads the phone's contacts. They never leave the device. */
export async function readPhoneContacts(): Promise<ImportContact[]> {
  if (!(await requestContactsAccess())) return [];
  const people = await readPhoneBook();
  return people.map(({ id, name, phones, emails }) => ({
    socialIds: [id],
    fullname: name,
    isRegistered: false,
    alreadyAdded: false,
    alreadyInvited: false,
    phones,
    emails,
  }));
}

/** Also finds phone numbers that are typed without their blanks, hyphens and brackets. */
export function matchesQuery({ fullname, emails = [], phones }: ImportContact, query: string): boolean {
  const text = [fullname, ...emails, ...phones, ...phones.map((one) => one.replace(/[^\d+]/g, ''))].join(' ');
  return matchesSearch(text, query);
}
