const loadPlugin = () => import('@capacitor-community/contacts');

interface PhoneContact {
  /** In the phone's own format, which can be any text. */
  id: string;
  name: string;
  phones: string[];
  emails: string[];
}

/**
 * Requests access to the phone's contacts. Phones ask the user only once. Access to selected contacts is
 * enough.
 */
export async function requestContactsAccess(): Promise<boolean> {
  const { Contacts } = await loadPlugin();
  const { contacts } = await Contacts.requestPermissions();
  return contacts === 'granted' || contacts === 'limited';
}

export async function readPhoneNumbers(): Promise<string[]> {
  const { Contacts } = await loadPlugin();
  const { contacts } = await Contacts.getContacts({ projection: { phones: true } });
  return contacts
    .flatMap(({ phones }) => phones ?? [])
    .flatMap(({ number }) => number?.replace(/[\s()]/g, '') || []);
}

/** Contacts sorted by name. Those without a name come first. */
export async function readPhoneBook(): Promise<PhoneContact[]> {
  const { Contacts } = await loadPlugin();
  const { contacts } = await Contacts.getContacts({
    projection: { emails: true, phones: true, name: true },
  });
  return contacts
    .map(({ contactId, name, phones = [], emails = [] }) => ({
      id: contactId,
      name: name?.display ?? '',
      phones: phones.flatMap(({ number }) => number ?? []),
      emails: emails.flatMap(({ address }) => address ?? []),
    }))
    .sort((one, other) => one.name.localeCompare(other.name));
}

/**
 * Data URL of a contact's picture. iPhones return pictures in full size, which is too much for all contacts
 * at once.
 */
export async function readPhoto(contactId: string): Promise<string | undefined> {
  const { Contacts } = await loadPlugin();
  const { contact } = await Contacts.getContact({ contactId, projection: { image: true } });
  return contact.image?.base64String ?? undefined;
}
