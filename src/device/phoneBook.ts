const load = () => import('@capacitor-community/contacts');

/** Somebody in the phone's address book. */
interface PhoneContact {
  /** As the phone has it, which may be any text. */
  id: string;
  name: string;
  phones: string[];
  emails: string[];
  /** A picture that needs no request. */
  photo?: string;
}

/** Asks the owner, once. Whoever lets the app see some contacts only has allowed it as well. */
export async function mayReadPhoneBook(): Promise<boolean> {
  const { Contacts } = await load();
  const { contacts } = await Contacts.requestPermissions();
  return contacts === 'granted' || contacts === 'limited';
}

/** All numbers, and nothing else. */
export async function readPhoneNumbers(): Promise<string[]> {
  const { Contacts } = await load();
  const { contacts } = await Contacts.getContacts({ projection: { phones: true } });
  return contacts
    .flatMap(({ phones }) => phones ?? [])
    .flatMap(({ number }) => number?.replace(/[\s()]/g, '') || []);
}

/** By name; those without one come first. */
export async function readPhoneBook(): Promise<PhoneContact[]> {
  const { Contacts } = await load();
  const { contacts } = await Contacts.getContacts({
    projection: { emails: true, phones: true, image: true, name: true },
  });
  return contacts
    .map(({ contactId, name, phones = [], emails = [], image }) => ({
      id: contactId,
      name: name?.display ?? '',
      phones: phones.flatMap(({ number }) => number ?? []),
      emails: emails.flatMap(({ address }) => address ?? []),
      photo: image?.base64String ?? undefined,
    }))
    .sort((one, other) => one.name.localeCompare(other.name));
}
