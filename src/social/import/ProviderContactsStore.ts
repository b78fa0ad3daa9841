import { withQuery } from '@/lib/address';
import { BaseStore, createInstance, createStore } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import { loadWithRetry } from '@/services/onServiceBack';
import { Pager } from '@/services/Pager';
import { invalidateContacts } from '@/services/relations';
import { prepareFacebook, prepareGoogleContacts } from '@/stores/auth/socialSignIn';
import { ToastStore } from '@/stores/ToastStore';
import {
  type ImportAccount,
  type ImportContact,
  type ImportProvider,
  type ImportProviderInfo,
  type ImportSource,
  isAccount,
  isDone,
  keyOf,
} from './ImportProvider';
import {
  getImportProviderInfo,
  getSocialContacts,
  inviteAllImportContacts,
  inviteContacts,
} from './importService';
import { matches, phoneContacts } from './phoneContacts';

const none = () => ({ google: false, facebook: false });

/** The friends whom the user has found elsewhere, and what became of them. */
export const ProviderContactsStore = createStore(
  class ProviderContactsStore extends BaseStore {
    /** From where the user has added or invited somebody. */
    contactsAdded!: Record<ImportAccount, boolean>;
    /** Where nobody is left who can be added or invited with all others. */
    allContactsAdded!: Record<ImportAccount, boolean>;

    /** Whose people are listed. */
    selectedProvider!: ImportProvider | undefined;
    info!: ImportProviderInfo | undefined;
    contacts!: Pager<ImportContact>;
    /** Those of them who bear the name in `query`. */
    found!: Pager<ImportContact>;
    query!: string;
    /** Whom the user has picked, whatever is listed by now. */
    addedContacts!: ImportContact[];
    /** Who has an account here, by the older lookup. */
    gmailContacts!: object[];
    facebookContacts!: object[];
    /** Read once: a search goes through what is there. */
    #phoneBook: ImportContact[] | undefined;
    #stopLoading = () => {};

    override factory() {
      this.contactsAdded = none();
      this.allContactsAdded = none();
      this.gmailContacts = [];
      this.facebookContacts = [];
      this.close();
    }

    /** Somebody from there has been added or invited. */
    private noteAdded(provider: ImportProvider, isNobodyLeft: boolean) {
      if (!isAccount(provider)) return;
      this.contactsAdded[provider] = true;
      if (isNobodyLeft) this.allContactsAdded[provider] = true;
    }

    get hasFoundFriends(): boolean {
      return Object.values(this.contactsAdded).some(Boolean);
    }

    private close() {
      this.#stopLoading();
      this.cancelRequest('info');
      this.selectedProvider = undefined;
      this.info = undefined;
      this.contacts = createInstance(Pager<ImportContact>, () => this.getPage(this.contacts.current));
      this.found = createInstance(Pager<ImportContact>, () => this.getPage(this.found.current, this.query));
      this.query = '';
      this.addedContacts = [];
      this.#phoneBook = undefined;
    }

    open(provider: ImportProvider) {
      this.close();
      this.selectedProvider = provider;
      if (provider !== 'invite') this.#stopLoading = loadWithRetry(() => this.getInfo(provider));
    }

    private getInfo(provider: ImportSource): Promise<boolean | undefined> {
      return this.trackRequest('info', getImportProviderInfo(provider), (info) => {
        this.info = info;
      });
    }

    private async getPage(page: number, query = ''): Promise<ImportContact[]> {
      const { selectedProvider: provider } = this;
      if (provider && provider !== 'invite') return getSocialContacts(provider, page, query);
      if (page > 0) return [];
      this.#phoneBook ??= await phoneContacts();
      return this.#phoneBook.filter((one) => matches(one, query));
    }

    search(query: string) {
      if (query === this.query) return;
      this.query = query;
      if (query) void this.found.getFirstPage();
    }

    isPicked(contact: ImportContact): boolean {
      return this.addedContacts.some((one) => keyOf(one) === keyOf(contact));
    }

    /** Picks somebody, or not any more. */
    selectContact(contact: ImportContact) {
      const others = this.addedContacts.filter((one) => keyOf(one) !== keyOf(contact));
      this.addedContacts = this.isPicked(contact) ? others : [...others, contact];
    }

    /** Adds and invites whom the user has picked. */
    async confirm(): Promise<boolean> {
      const { addedContacts: people } = this;
      const last = people.at(-1);
      const isSent = await this.finish((provider) =>
        confirmChange(inviteContacts(people), async () => {
          const namesakes = await getSocialContacts(provider, 0, last?.fullname);
          return namesakes.some((one) => keyOf(one) === (last && keyOf(last)) && isDone(one));
        }),
      );
      if (isSent && this.addedContacts === people) this.clear();
      return isSent;
    }

    clear() {
      this.addedContacts = [];
    }

    /** Adds everybody who has an account, or invites everybody else. */
    confirmAll(areRegistered: boolean): Promise<boolean> {
      const areOthersLeft = areRegistered ? this.info?.canShowInviteAll : this.info?.canShowAddAll;
      const sendAll = async (provider: ImportSource) => {
        // Another one may have been looked at since, perhaps on another device.
        await getImportProviderInfo(provider);
        return confirmChange(inviteAllImportContacts(areRegistered), async () => {
          const left = await getImportProviderInfo(provider);
          return (areRegistered ? left.addableUsers : left.invitableUsers) === 0;
        });
      };
      return this.finish(sendAll, !areOthersLeft);
    }

    private async finish(
      send: (provider: ImportSource) => Promise<unknown>,
      isNobodyLeft = false,
    ): Promise<boolean> {
      const { selectedProvider: provider } = this;
      if (!provider || provider === 'invite') return false;
      const isSent = await this.trackChange(
        send(provider),
        () => this.noteAdded(provider, isNobodyLeft),
        (failure) => void ToastStore.failure(failure, 'SocialMerge.genericError'),
      );
      if (isSent) invalidateContacts();
      return isSent === true;
    }

    /** Offered to features: the older lookup. It only finds who has an account, and says whether anybody has. */
    async fetchContacts(provider: string): Promise<boolean> {
      const isFacebook = provider === 'Facebook';
      const access = await (isFacebook ? prepareFacebook() : prepareGoogleContacts());
      if (isError(access)) throw access;
      const path = `social/find${isFacebook ? 'Facebook' : 'Google'}Contacts`;
      const people = await umsClient.post<object[] | null>(
        withQuery(path, { token: access.socialAccessToken }),
        {},
      );
      if (isError(people)) throw people;
      if (!people?.length) return false;
      this[isFacebook ? 'facebookContacts' : 'gmailContacts'] = people;
      return true;
    }
  },
);
