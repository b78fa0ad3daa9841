import { runInAction } from 'mobx';
import type { VaultItem } from '@/kit/credentials/credentialKinds';
import type { LoadStatus } from '@/lib/BaseStore';
import { withTimeout } from '@/lib/withTimeout';
import { isError } from '@/services/AppError';
import type { SecretType } from '@/services/groups/Group';
import {
  askWhetherSaved,
  fetchSavedSecret,
  fetchSecret,
  type SecretReply,
  saveSecret,
} from '@/services/groups/secrets';
import { ToastStore } from '@/stores/ToastStore';
import { GroupPart } from './GroupPart';
import { UnfinishedGroups } from './UnfinishedGroups';

type Item = Partial<VaultItem>;

/** The stored text may have something around its record. */
function readSecret(secret: string): Item | undefined {
  try {
    return JSON.parse(/\{.*\}/.exec(secret)?.[0] ?? '');
  } catch {
    return undefined;
  }
}

/**
 * What the members of a group share to log in. What its owner types and sends lies over what the service holds, so no
 * reading takes its place. All of it stays in memory only.
 */
export class Credentials extends GroupPart {
  /** As the service holds them, as far as the app knows. */
  held: Item = {};
  /** What is on its way to the service. */
  sent: Item | undefined;
  /** What the owner has changed and not sent, or got back because it could not be saved. */
  typed: Item = {};
  /** Undefined while nobody knows. */
  hasSecret: boolean | undefined;
  masked = true;
  usernameMasked = true;
  status: LoadStatus = 'PENDING';

  /** A group's record that doesn't say it may have come before the credentials: then these do. */
  get kind(): SecretType | undefined {
    const { secretType } = this.group.post;
    if (secretType) return secretType;
    if (this.held.password) return 'USERNAME_AND_PASSWORD';
    return this.held.street ? 'ADDRESS' : undefined;
  }

  /** As they are on screen. */
  get item(): Item {
    return { ...this.held, ...this.sent, ...this.typed };
  }

  /** Whether the group has any credentials: all that its page has to know. */
  async getHasSecret(): Promise<boolean | undefined> {
    const { id } = this.group;
    if (!id) return false;
    return this.trackRequest(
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
    return this.trackRequest('status', fetchSecret(id), (reply) => this.take(reply));
  }

  /** The owner may have changed them since: what is on screen stays until the answer comes. */
  async renewVault(): Promise<boolean | undefined> {
    if (this.status !== 'SUCCESS' || !this.hasSecret) return this.getVault();
    return this.trackRequest('newer', fetchSavedSecret(this.group.id), (reply) => this.take(reply));
  }

  /** One of them as it is by now, for whoever copies it. Raises when nobody can say. */
  async read(name: keyof VaultItem): Promise<string> {
    const reply = await fetchSavedSecret(this.group.id);
    if (isError(reply)) throw reply;
    runInAction(() => this.take(reply));
    return this.item[name] ?? '';
  }

  private take(reply: SecretReply | undefined) {
    this.hasSecret = reply !== undefined;
    if (!reply) return;
    const held = readSecret(reply.secret);
    if (!held) throw new Error('The credentials are no record');
    this.held = held;
    this.typed = this.changesIn(this.typed);
  }

  /** Types into a field. */
  type(name: keyof VaultItem, value: string) {
    this.typed = this.changesIn({ ...this.typed, [name]: value });
  }

  private changesIn(typed: Item): Item {
    const known = new Map<string, string>(Object.entries({ ...this.held, ...this.sent }));
    return Object.fromEntries(
      Object.entries(typed).filter(([name, value]) => value !== (known.get(name) ?? '')),
    );
  }

  /** Saves what is typed. */
  async setVault(secretType?: SecretType): Promise<boolean> {
    if (this.sent) return false;
    const sent = this.typed;
    this.sent = sent;
    this.typed = {};
    UnfinishedGroups.keep(this.group);
    const isSaved = await this.trackChange(
      this.send(sent, secretType),
      (held) => {
        this.held = held;
        this.sent = undefined;
        this.typed = this.changesIn(this.typed);
        this.hasSecret = true;
        // What was asked before may be answered with the former ones.
        for (const question of ['hasSecret', 'newer', 'status']) this.cancelRequest(question);
        this.status = 'SUCCESS';
      },
      (failure) => {
        this.typed = { ...sent, ...this.typed };
        this.sent = undefined;
        ToastStore.failure(failure, 'CryptoStore.setVault');
      },
    );
    if (!this.isUnsaved) UnfinishedGroups.release(this.group);
    return isSaved === true;
  }

  /** Gives what the service holds from now on. It takes the whole record, which another device may have changed. */
  private async send(changes: Item, secretType?: SecretType) {
    const reply = this.isVaultEmpty ? undefined : await withTimeout(fetchSavedSecret(this.group.id));
    const now = reply && !isError(reply) ? readSecret(reply.secret) : undefined;
    const all = { ...(now ?? this.held), ...changes };
    const answer = await saveSecret(this.group.id, all, secretType);
    if (isError(answer)) return answer;
    this.group.vaultlet.startAnew();
    return all;
  }

  /** What is typed and not saved goes. */
  discard() {
    this.typed = {};
    if (!this.isSaving) UnfinishedGroups.release(this.group);
  }

  toggleMask() {
    this.masked = !this.masked;
  }

  toggleUsernameMask() {
    this.usernameMasked = !this.usernameMasked;
  }

  get isSaving(): boolean {
    return this.sent !== undefined;
  }

  /** Who leaves now loses what is typed. */
  get isUnsaved(): boolean {
    return Object.keys(this.typed).length > 0;
  }

  /** Only true when the service has said so. */
  get isVaultEmpty(): boolean {
    return this.hasSecret === false;
  }
}
