import { address } from '@/lib/address';
import type { LoadStatus } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import type { SecretStatus } from '@/services/groups/Group';
import { AppShellStore } from '@/stores/AppShellStore';
import { ModalStore } from '@/stores/ModalStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { GroupPart } from './GroupPart';

/** A member as the vault sees them. The service spells the date so. */
interface VaultletJoiner {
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

const askWhoSaysWhat = (id: number | string) =>
  umsClient.get<VaultletJoiner[]>(address`sharing/secrets/getSharingSecretsPostJoiners/${id}`);

/** What is known of a group's credentials, and what its members say of them. */
export class Vaultlet extends GroupPart {
  _joiners: VaultletJoiner[] = [];
  /** What the user types for the owner. */
  email = '';
  emailSent = true;
  /** What the user says of the credentials, and what the group does: undefined while nobody knows. */
  rating: { user: SecretStatus; global: SecretStatus | undefined } = { user: 'UNKNOWN', global: undefined };
  status: { joiners: LoadStatus; rating: LoadStatus } = { joiners: 'PENDING', rating: 'PENDING' };
  /** The drawer for the first credentials is open. */
  openModal = false;

  /** What is known stays in sight while it is asked for anew, and when that fails. */
  private questionOf(part: 'joiners' | 'rating'): string {
    return this.status[part] === 'SUCCESS' ? part : `status.${part}`;
  }

  /** Only who is in the group may know what its members say. */
  getJoiners(): Promise<boolean | undefined> {
    return this.trackRequest(this.questionOf('joiners'), askWhoSaysWhat(this.group.id), (joiners) => {
      // A verdict that is chosen and not sent stays.
      const isChosen = this.rating.user !== this.loggedRating;
      this._joiners = Object.values(joiners ?? {});
      if (!isChosen) this.rating.user = this.loggedRating;
    });
  }

  getRating(): Promise<boolean | undefined> {
    const { id } = this.group;
    type Statuses = Record<string, SecretStatus> | null;
    const answer = umsClient.post<Statuses>('sharing/secrets/getStatus', [String(id)]);
    return this.trackRequest(this.questionOf('rating'), answer, (statuses) => {
      this.rating.global = statuses?.[id];
    });
  }

  /** Nobody has tried the credentials that were just saved: what was said of the former ones counts no more. */
  startAnew() {
    this.rating.global = 'UNKNOWN';
    this._joiners = this._joiners.map(({ secretStatus, latstUpdate, ...joiner }) => joiner);
    void this.getJoiners();
    void this.getRating();
  }

  /** Tells the others whether the credentials work. */
  async setRating(): Promise<boolean> {
    const { id } = this.group;
    const { user } = this.rating;
    const marking = umsClient.post(address`sharing/secrets/markSecretStatus/${id}/${user}`, {});
    const reply = await confirmChange(marking, async () => {
      const joiners = await askWhoSaysWhat(id);
      const isOwn = (joiner: VaultletJoiner) => joiner.id === UserStore.user.id;
      return isError(joiners) ? undefined : Object.values(joiners ?? {}).find(isOwn)?.secretStatus === user;
    });
    if (isError(reply)) return ToastStore.failure(reply, 'Vaultlet.Store.setRating');
    void this.getJoiners();
    void this.getRating();
    ToastStore.success('Vaultlet.Store.setRating');
    return true;
  }

  async sendJoinerEmailToAdmin(): Promise<boolean> {
    const { id } = this.group;
    const request = { email: this.email, sharingPostId: String(id) };
    const isSent = await this.trackChange(
      confirmChange(umsClient.post('sharing/secrets/handleJoinerEmail', request), () => askWhetherSent(id)),
      () => {
        this.emailSent = true;
      },
      (failure) => void ToastStore.failure(failure, 'Vaultlet.Store.sendJoinerEmailToAdmin'),
    );
    return isSent === true;
  }

  async hasEmailBeenSentToAdmin(): Promise<boolean | undefined> {
    if (!this.isEmailBasedService) return undefined;
    return this.trackRequest('emailSent', askWhetherSent(this.group.id), (isSent) => {
      // Only a plain no has the member asked for it.
      this.emailSent = isSent !== false;
    });
  }

  /** A page of its own on a phone, a window on a wide screen. */
  openManager() {
    const page = address`/post/${this.group.id}/vaultlet`;
    if (AppShellStore.desktop) ModalStore.pending('vaultlet');
    else if (NavigationStore.route !== page) NavigationStore.stack(page);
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
  /** The credentials are for whoever runs the group or belongs to it. */
  get isAuthorized(): boolean {
    return this.group.isUserOwned || this.group.isUserJoinedOrSuspended;
  }
  get isRatingBad(): boolean {
    return this.rating.global === 'WRONG';
  }
  get isRatingUnknown(): boolean {
    return this.rating.global === 'UNKNOWN';
  }
  get isEmailBasedService(): boolean {
    return BY_EMAIL.includes(this.group.post.serviceTag ?? '');
  }
  /** Picks the words: some services share an address instead of a password. */
  get service(): 'spotify' | 'default' {
    return this.group._service.tag === 'spotify' ? 'spotify' : 'default';
  }
}
