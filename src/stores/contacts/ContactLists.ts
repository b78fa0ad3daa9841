import { withQuery } from '@/lib/address';
import { BaseStore, createInstance, type LoadStatus } from '@/lib/BaseStore';
import { type ErrorValue, isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { Pager } from '@/services/Pager';
import { share } from '@/services/sharedData';
import { type ContactItem, type ContactList, type ContactListName, idOf } from './ContactItem';

type People = Pager<ContactItem>;
type Items = ContactItem[] | ErrorValue;
type PreviewName = 'contacts' | 'requests' | 'suggestions';

interface Preview {
  myContacts: { contacts: ContactItem[]; count: number };
  peopleMayKnows: { contacts: ContactItem[]; count: number };
  incomingRequests: { requests: ContactItem[]; count: number };
  sentRequests: { count: number };
}

const PREVIEW = '/social/v2/contacts';
const previewSizes = {
  showedContactsSize: 15,
  peopleMayKnowSize: 4,
  incomingRequestsSize: 4,
  requestsSentSize: 4,
};
const SEARCH_SIZE = 20;

async function listIn<Key extends string>(path: string, key: Key, { current: page }: People): Promise<Items> {
  const reply = await umsClient.get<Record<Key, ContactItem[]>>(withQuery(path, { page }));
  return isError(reply) ? reply : Object.values(reply[key]);
}

/** The people whom the user knows, might know, has asked, and who have asked. */
export class ContactLists extends BaseStore {
  static override readonly byReference: readonly string[] = ['failure'];

  /** The first of each list, and how many there are. */
  preview!: Record<PreviewName, ContactList>;
  status!: { preview: LoadStatus };
  /** Why the preview couldn't be loaded. */
  failure!: Error | undefined;
  incoming!: People;
  invited!: People;
  suggestions!: People;
  contacts!: People;
  searchContacts!: People;
  /** What is searched among the contacts. */
  query!: string;

  override factory() {
    const pager = (fetcher: () => Promise<Items>) => createInstance(Pager<ContactItem>, fetcher);
    const unknown = (): ContactList => ({ count: null, items: [] });
    this.preview = { contacts: unknown(), requests: unknown(), suggestions: unknown() };
    this.status = { preview: 'PENDING' };
    this.failure = undefined;
    this.incoming = pager(() => listIn('social/incomingRequests', 'requests', this.incoming));
    this.invited = pager(() => listIn('social/requestsSent', 'requests', this.invited));
    this.suggestions = pager(() => listIn('social/peopleMayKnow', 'contacts', this.suggestions));
    this.contacts = pager(() =>
      umsClient.get(withQuery('/social/v2/showContacts', { page: this.contacts.current })),
    );
    this.searchContacts = pager(() => {
      const { current: page } = this.searchContacts;
      return umsClient.get(withQuery('/social/searchContacts', { q: this.query, page, size: SEARCH_SIZE }));
    });
    this.query = '';
  }

  getPreview(): Promise<boolean | undefined> {
    const take = (reply: Preview) => {
      const { myContacts, peopleMayKnows, incomingRequests, sentRequests } = reply;
      const requests = incomingRequests.requests.map((one) => ({ ...one, type: 'incoming' as const }));
      this.preview = {
        contacts: { items: myContacts.contacts, count: myContacts.count },
        suggestions: { items: peopleMayKnows.contacts, count: peopleMayKnows.count },
        requests: { items: requests, count: sentRequests.count + incomingRequests.count },
      };
      share(PREVIEW, reply, this.renew);
    };
    const question = umsClient.get<Preview>(withQuery(PREVIEW, previewSizes));
    return this.ask('status.preview', question, take, (failure) => {
      this.failure = failure;
    });
  }

  /** Something has changed elsewhere, or at the other person's. */
  renew(): Promise<boolean | undefined> {
    for (const list of ['incoming', 'invited', 'suggestions', 'contacts'] as const) void this[list].renew();
    return this.getPreview();
  }

  search(query: string) {
    if (query === this.query) return;
    this.query = query;
    if (query) void this.searchContacts.getFirstPage();
  }

  /** The person stays where the user has just pressed, until the list is opened anew. */
  protected markInvited(userId: number) {
    const { suggestions, requests } = this.preview;
    const isIt = (one: ContactItem) => idOf(one) === userId && !one.invited;
    const shown = suggestions.items.find(isIt);
    if (shown) {
      shown.invited = true;
      if (suggestions.count) suggestions.count -= 1;
      if (requests.count !== null) requests.count += 1;
    }
    const row = this.suggestions.data.find(isIt);
    if (row) row.invited = true;
  }

  /** Takes a person out of a list at once. Who follows there, and how many are left, comes anew. */
  removeUser(userId: number, list: ContactListName) {
    const stays = (one: ContactItem) => idOf(one) !== userId;
    const pagers: Record<ContactListName, People[]> = {
      requests: [this.incoming],
      incoming: [this.incoming],
      invited: [this.invited],
      suggestions: [this.suggestions],
      contacts: [this.contacts, this.searchContacts],
    };
    for (const pager of pagers[list]) pager.set('data', pager.data.filter(stays));
    const shown = this.preview[list === 'incoming' ? 'requests' : (list as PreviewName)];
    if (shown) shown.items = shown.items.filter(stays);
    void this.getPreview();
  }
}
