import type { LoadStatus } from '@/lib/BaseStore';
import { urlPath } from '@/lib/urls';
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

/** A member in the responses about credentials. The service spells `latstUpdate` like this. */
interface VaultletJoiner {
  id: number;
  name: string;
  surname: string;
  joinerStatus: string;
  /** The member's rating of the credentials. */
  secretStatus?: SecretStatus;
  latstUpdate?: string | null;
}

/** Services whose owner invites the members by e-mail. */
const EMAIL_BASED_SERVICES = ['spotify'];

const fetchEmailSent = (id: number | string) =>
  umsClient.get<boolean>(urlPath`sharing/secrets/hasEmailBeenSentToAdmin/${id}`);

const fetchJoiners = (id: number | string) =>
  umsClient.get<VaultletJoiner[]>(urlPath`sharing/secrets/getSharingSecretsPostJoiners/${id}`);

/** Ratings of the group's credentials, and the member's e-mail address for services that need one. */
export class Vaultlet extends GroupPart {
  _joiners: VaultletJoiner[] = [];
  /** Address that the member sends to the owner. */
  email = '';
  emailSent = true;
  /** The user's own rating, and that of the whole group. The latter is undefined until loaded. */
  rating: { user: SecretStatus; global: SecretStatus | undefined } = { user: 'UNKNOWN', global: undefined };
  status: { joiners: LoadStatus; rating: LoadStatus } = { joiners: 'PENDING', rating: 'PENDING' };
  openModal = false;

  /** Only the first load changes `status`. Later ones keep the former data visible, even if they fail. */
  private requestNameOf(part: 'joiners' | 'rating'): string {
    return this.status[part] === 'SUCCESS' ? part : `status.${part}`;
  }

  /** Only available to the owner and the members. */
  getJoiners(): Promise<boolean | undefined> {
    return this.trackRequest(this.requestNameOf('joiners'), fetchJoiners(this.group.id), (joiners) => {
      // Keeps a rating that the user has chosen but not sent.
      const hasUnsentRating = this.rating.user !== this.loggedRating;
      this._joiners = Object.values(joiners ?? {});
      if (!hasUnsentRating) this.rating.user = this.loggedRating;
    });
  }

  getRating(): Promise<boolean | undefined> {
    const { id } = this.group;
    type Statuses = Record<string, SecretStatus> | null;
    const request = umsClient.post<Statuses>('sharing/secrets/getStatus', [String(id)]);
    return this.trackRequest(this.requestNameOf('rating'), request, (statuses) => {
      this.rating.global = statuses?.[id];
    });
  }

  /** Called when new credentials were saved: the ratings were about the former ones. */
  resetRatings() {
    this.rating.global = 'UNKNOWN';
    this._joiners = this._joiners.map(({ secretStatus, latstUpdate, ...joiner }) => joiner);
    void this.getJoiners();
    void this.getRating();
  }

  async setRating(): Promise<boolean> {
    const { id } = this.group;
    const { user } = this.rating;
    const marking = umsClient.post(urlPath`sharing/secrets/markSecretStatus/${id}/${user}`, {});
    const response = await confirmChange(marking, async () => {
      const joiners = await fetchJoiners(id);
      const isOwn = (joiner: VaultletJoiner) => joiner.id === UserStore.user.id;
      return isError(joiners) ? undefined : Object.values(joiners ?? {}).find(isOwn)?.secretStatus === user;
    });
    if (isError(response)) return ToastStore.failure(response, 'Vaultlet.Store.setRating');
    void this.getJoiners();
    void this.getRating();
    ToastStore.success('Vaultlet.Store.setRating');
    return true;
  }

  async sendJoinerEmailToAdmin(): Promise<boolean> {
    const { id } = this.group;
    const request = { email: this.email, sharingPostId: String(id) };
    const isSent = await this.trackChange(
      confirmChange(umsClient.post('sharing/secrets/handleJoinerEmail', request), () => fetchEmailSent(id)),
      () => {
        this.emailSent = true;
      },
      (failure) => void ToastStore.failure(failure, 'Vaultlet.Store.sendJoinerEmailToAdmin'),
    );
    return isSent === true;
  }

  async hasEmailBeenSentToAdmin(): Promise<boolean | undefined> {
    if (!this.isEmailBasedService) return undefined;
    return this.trackRequest('emailSent', fetchEmailSent(this.group.id), (isSent) => {
      // The member is only asked for the address if the service returns false.
      this.emailSent = isSent !== false;
    });
  }

  /** Opens the credentials: a page on phones, a dialog on wide screens. */
  openManager() {
    const path = urlPath`/post/${this.group.id}/vaultlet`;
    if (AppShellStore.desktop) ModalStore.pending('vaultlet');
    else if (NavigationStore.route !== path) NavigationStore.stack(path);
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
  /** Only the owner and the members can see the credentials. */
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
    return EMAIL_BASED_SERVICES.includes(this.group.post.serviceTag ?? '');
  }
  /** Selects the texts, as some services use an invitation instead of a password. */
  get service(): 'spotify' | 'default' {
    return this.group._service.tag === 'spotify' ? 'spotify' : 'default';
  }
}
