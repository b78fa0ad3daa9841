import { mayReadPhoneBook, readPhoneBook } from '@/device/phoneBook';
import type { ImportContact } from './ImportProvider';

/** The phone's address book, in the form of what the service finds elsewhere. It never leaves the phone. */
export async function phoneContacts(): Promise<ImportContact[]> {
  if (!(await mayReadPhoneBook())) return [];
  const people = await readPhoneBook();
  return people.map(({ id, name, phones, emails, photo }) => ({
    socialIds: [id],
    fullname: name,
    image: photo,
    isRegistered: false,
    alreadyAdded: false,
    alreadyInvited: false,
    phones,
    emails,
  }));
}

/** People type numbers without the blanks that they save them with. */
export function matches({ fullname, emails = [], phones }: ImportContact, query: string): boolean {
  const text = [fullname, ...emails, ...phones, ...phones.map((one) => one.replace(/\s/g, ''))].join(' ');
  return text.toLowerCase().includes(query.toLowerCase());
}
