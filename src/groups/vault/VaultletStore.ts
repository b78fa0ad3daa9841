import { address } from '@/lib/address';
import { BaseStore, createStore, type LoadStatus } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import type { SecretStatus } from '@/services/groups/Group';
import { settle } from '@/services/settle';
import { AppShellStore } from '@/stores/AppShellStore';
import { ModalStore } from '@/stores/ModalStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { PostStore } from '../PostStore';

/** A member as the vault sees them. The service spells the date so. */
export interface VaultletJoiner {
  id: number;
  name: string;
  surname: string;
  joinerStatus: string;
  /** What the member found when trying the credentials. */
  secretStatus?: SecretStatus;
  latstUpdate?: string | null;
}

/** Services whose owner invites members by an e-mail address of theirs. */
const BY_EMAIL = ['spotify'];

const askWhetherSent = (id: number | string) =>
  umsClient.get<boolean>(address`sharing/secrets/hasEmailBeenSentToAdmin/${id}`);

/** What is known of the open group's credentials, and what its members say of them. */
export const VaultletStore = createStore(
  class VaultletStore extends BaseStore {
    _joiners!: VaultletJoiner[];
    /** What the user types for the owner. */
    email!: string;
    emailSent!: boolean;
    /** What the user says of the credentials, and what the group does: undefined while nobody knows. */
    rating!: { user: SecretStatus; global: SecretStatus | undefined };
    status!: { joiners: LoadStatus; rating: LoadStatus };
    /** The drawer for the first credentials is open. */
    openModal!: boolean;

    #groupId: number | string = '';

    override factory() {
      this._joiners = [];
      this.email = '';
      this.emailSent = true;
      this.rating = { user: 'UNKNOWN', global: undefined };
      this.status = { joiners: 'PENDING', rating: 'PENDING' };
      this.openModal = false;
      this.#groupId = '';
    }

    /** Nothing that was known of another group stays. */
    private get groupId(): number | string {
      const { id } = PostStore;
      if (id !== this.#groupId) this.reset();
      this.#groupId = id;
      return id;
    }

    /** Only who is in the group may know what its members say. */
    getJoiners(): Promise<boolean | undefined> {
      const path = address`sharing/secrets/getSharingSecretsPostJoiners/${this.groupId}`;
      return this.ask('status.joiners', umsClient.get<VaultletJoiner[]>(path), (joiners) => {
        this._joiners = Object.values(joiners ?? {});
        this.rating.user = this.loggedRating;
      });
    }

    getRating(): Promise<boolean | undefined> {
      const id = this.groupId;
      const answer = umsClient.post<Record<string, SecretStatus>>('sharing/secrets/getStatus', [String(id)]);
      return this.ask('status.rating', answer, (statuses) => {
        this.rating.global = statuses[id];
      });
    }

    /** Tells the others whether the credentials work. */
    async setRating(): Promise<boolean> {
      const path = address`sharing/secrets/markSecretStatus/${PostStore.id}/${this.rating.user}`;
      if (isError(await umsClient.post(path, {}))) return ToastStore.error('Vaultlet.Store.setRating');
      void this.getJoiners();
      void this.getRating();
      ToastStore.success('Vaultlet.Store.setRating');
      return true;
    }

    async sendJoinerEmailToAdmin(): Promise<boolean> {
      const { id } = PostStore;
      const request = { email: this.email, sharingPostId: String(id) };
      const isSent = await this.takeOver(
        settle(umsClient.post('sharing/secrets/handleJoinerEmail', request), () => askWhetherSent(id)),
        () => {
          if (PostStore.id === id) this.emailSent = true;
        },
        () => ToastStore.error('Vaultlet.Store.sendJoinerEmailToAdmin'),
      );
      return isSent === true;
    }

    async hasEmailBeenSentToAdmin(): Promise<boolean> {
      if (!this.isEmailBasedService) return false;
      const isKnown = await this.ask('emailSent', askWhetherSent(this.groupId), (isSent) => {
        this.emailSent = isSent;
      });
      return isKnown === true;
    }

    /** A page of its own on a phone, a window on a wide screen. */
    openManager() {
      if (AppShellStore.mobile) NavigationStore.stack(address`/post/${PostStore.id}/vaultlet`);
      else ModalStore.pending('vaultlet');
    }

    get joiners(): VaultletJoiner[] {
      return [...this._joiners];
    }
    get ratings(): VaultletJoiner[] {
      return this._joiners.filter(({ joinerStatus }) => joinerStatus !== 'NOT_AUTHORIZED');
    }
    get logged(): Partial<VaultletJoiner> {
      return this._joiners.find(({ id }) => id === UserStore.user.id) ?? {};
    }
    get hasLoggedRated(): boolean {
      return Boolean(this.logged.secretStatus);
    }
    get loggedRating(): SecretStatus {
      return this.logged.secretStatus ?? 'UNKNOWN';
    }
    /** The credentials are for whoever runs the group or has paid for the time being. */
    get isAuthorized(): boolean {
      return PostStore.isUserOwned || (PostStore.isUserJoinedOrSuspended && !PostStore.loggedUser.expired);
    }
    get isRatingBad(): boolean {
      return this.rating.global === 'WRONG';
    }
    get isRatingUnknown(): boolean {
      return this.rating.global === 'UNKNOWN';
    }
    get isEmailBasedService(): boolean {
      return BY_EMAIL.includes(PostStore.post.serviceTag ?? '');
    }
    /** Picks the words: some services share an address instead of a password. */
    get service(): 'spotify' | 'default' {
      return PostStore._service.tag === 'spotify' ? 'spotify' : 'default';
    }
  },
);
