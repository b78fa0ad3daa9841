import { compareStructural, runInAction } from 'mobx';
import type { VaultItem } from '@/kit/credentials/credentialKinds';
import type { LoadStatus } from '@/lib/BaseStore';
import { withOwnChanges } from '@/lib/withOwnChanges';
import { isError } from '@/services/AppError';
import type { SecretType } from '@/services/groups/Group';
import { askWhetherSaved, fetchSecret, type SecretReply, saveSecret } from '@/services/groups/secrets';
import { ToastStore } from '@/stores/ToastStore';
import { GroupPart } from './GroupPart';

const emptyItem = (): VaultItem => ({ username: '', password: '', street: '', cap: '', city: '', link: '' });

/** The stored text may have something around its record. */
function readSecret(secret: string): Partial<VaultItem> | undefined {
  try {
    return JSON.parse(/\{.*\}/.exec(secret)?.[0] ?? '');
  } catch {
    return undefined;
  }
}

/** What the members of a group share to log in, as it is shown and typed. It stays in memory only. */
export class Credentials extends GroupPart {
  item: Partial<VaultItem> = emptyItem();
  /** As the service holds them. */
  saved: Partial<VaultItem> = {};
  /** Undefined while nobody knows. */
  hasSecret: boolean | undefined;
  hasSeenSecrets = false;
  masked = true;
  usernameMasked = true;
  status: LoadStatus = 'PENDING';
  isSaving = false;

  /** Whether the group has any credentials: all that its page has to know. */
  async getHasSecret(): Promise<boolean | undefined> {
    const { id } = this.group;
    if (!id) return false;
    return this.ask(
      'hasSecret',
      askWhetherSaved(id),
      (hasSecret) => {
        this.hasSecret = hasSecret;
      },
      () => {
        // Whoever opens the vault asks again; only a plain no lets the owner fill it anew.
        this.hasSecret ??= true;
      },
    );
  }

  /** The credentials themselves, for whoever looks at them. */
  async getVault(): Promise<boolean | undefined> {
    const { id } = this.group;
    if (!id) return false;
    return this.ask('status', fetchSecret(id), (reply) => this.take(reply));
  }

  /** The owner may have changed them while somebody had them open. What is being typed stays. */
  async renewVault(): Promise<void> {
    if (this.status !== 'SUCCESS' || this.isTyped) return;
    await this.ask('newer', fetchSecret(this.group.id), (reply) => {
      if (!this.isTyped) this.take(reply);
    });
  }

  /**
   * Reads them anew before a member says whether they work. True when the owner has saved others than the member has
   * tried, which are shown from then on. Undefined when nobody says.
   */
  async areNew(): Promise<boolean | undefined> {
    const tried = this.status === 'SUCCESS' ? { ...this.saved } : undefined;
    const isKnown = await this.ask('tried', fetchSecret(this.group.id), (reply) => this.take(reply));
    if (!isKnown) return undefined;
    return tried ? !compareStructural(tried, { ...this.saved }) : !this.hasSeenSecrets;
  }

  private take(reply: SecretReply | undefined) {
    this.hasSecret = reply !== undefined;
    if (!reply) return;
    const item = readSecret(reply.secret);
    if (!item) throw new Error('The credentials are no record');
    this.item = item;
    this.saved = { ...item };
    this.hasSeenSecrets = reply.hasSeenSecrets ?? false;
  }

  /** Gives what the service holds from now on. It takes the whole record, which another device may have changed. */
  private async send(typed: Partial<VaultItem>, secretType?: SecretType) {
    const { saved } = this;
    const reply = await fetchSecret(this.group.id);
    if (isError(reply)) return reply;
    const all = withOwnChanges((reply && readSecret(reply.secret)) ?? {}, saved, typed);
    const answer = await saveSecret(this.group.id, all, secretType);
    return isError(answer) ? answer : all;
  }

  /** Saves what is typed. */
  async setVault(secretType?: SecretType): Promise<boolean> {
    const typed = { ...this.item };
    this.isSaving = true;
    const isSaved = await this.takeOver(
      this.send(typed, secretType),
      (held) => {
        this.saved = held;
        this.item = withOwnChanges(held, typed, this.item);
        this.drop('hasSecret');
        this.drop('newer');
        this.hasSecret = true;
        this.group.vaultlet.startAnew();
      },
      (failure) => {
        ToastStore.failure(failure, 'CryptoStore.setVault');
      },
    );
    runInAction(() => {
      this.isSaving = false;
    });
    return isSaved === true;
  }

  /** What is typed and not saved goes. */
  discard() {
    this.item = { ...this.saved };
  }

  toggleMask() {
    this.masked = !this.masked;
  }

  toggleUsernameMask() {
    this.usernameMasked = !this.usernameMasked;
  }

  /** Who leaves now loses what is typed. */
  get isUnsaved(): boolean {
    return this.isTyped && !this.isSaving;
  }

  /** The owner has typed what the service doesn't have. */
  private get isTyped(): boolean {
    const names = Object.keys(this.item) as (keyof VaultItem)[];
    return (
      this.status === 'SUCCESS' && names.some((name) => (this.item[name] ?? '') !== (this.saved[name] ?? ''))
    );
  }

  /** Only true when the service has said so. */
  get isVaultEmpty(): boolean {
    return this.hasSecret === false;
  }
}
