import { runInAction } from 'mobx';
import type { VaultItem } from '@/kit/credentials/credentialKinds';
import type { LoadStatus } from '@/lib/BaseStore';
import { withTimeout } from '@/lib/withTimeout';
import { failureKind, isError } from '@/services/AppError';
import type { SecretType } from '@/services/groups/Group';
import {
  fetchSavedSecret,
  fetchSecret,
  hasSavedSecret,
  type SecretReply,
  saveSecret,
} from '@/services/groups/secrets';
import { ToastStore } from '@/stores/ToastStore';
import { GroupPart } from './GroupPart';
import { UnfinishedGroups } from './UnfinishedGroups';

type Item = Partial<VaultItem>;

/** The stored text may contain other characters around the JSON object. */
function readSecret(secret: string): Item | undefined {
  try {
    return JSON.parse(/\{.*\}/.exec(secret)?.[0] ?? '');
  } catch {
    return undefined;
  }
}

/**
 * Login data that the members of a group share. The owner's unsaved changes take precedence over loaded data.
 * Kept in memory only.
 */
export class Credentials extends GroupPart {
  /** The credentials as last loaded or saved. */
  held: Item = {};
  /** Changes that are being saved. */
  sent: Item | undefined;
  /** The owner's unsaved changes, including those that failed to save. */
  typed: Item = {};
  /** Undefined until loaded. */
  hasSecret: boolean | undefined;
  masked = true;
  usernameMasked = true;
  status: LoadStatus = 'PENDING';

  /**
   * Type of the credentials. Derived from their fields if the group was loaded before they were first saved.
   */
  get kind(): SecretType | undefined {
    const { secretType } = this.group.post;
    if (secretType) return secretType;
    if (this.held.password) return 'USERNAME_AND_PASSWORD';
    return this.held.street ? 'ADDRESS' : undefined;
  }

  get item(): Item {
    return { ...this.held, ...this.sent, ...this.typed };
  }

  /** Checks whether the group has credentials, without loading them. */
  async getHasSecret(): Promise<boolean | undefined> {
    const { id } = this.group;
    if (!id) return false;
    return this.trackRequest(
      'hasSecret',
      hasSavedSecret(id),
      (hasSecret) => {
        this.hasSecret = hasSecret;
      },
      () => {
        // If the request fails, assume that there are credentials, so that the owner isn't asked to enter new
        // ones.
        this.hasSecret ??= true;
      },
    );
  }

  async getVault(): Promise<boolean | undefined> {
    const { id } = this.group;
    if (!id) return false;
    return this.trackRequest('status', fetchSecret(id), (reply) => this.take(reply));
  }

  /** Reloads the credentials, as the owner may have changed them. The former ones stay visible meanwhile. */
  async renewVault(): Promise<boolean | undefined> {
    if (this.status !== 'SUCCESS' || !this.hasSecret) return this.getVault();
    return this.trackRequest('newer', fetchSavedSecret(this.group.id), (reply) => this.take(reply));
  }

  /**
   * Fetches the current value of one field, e.g. to copy it. Rejects if the request is refused. Without a
   * response, returns the loaded value.
   */
  async read(name: keyof VaultItem): Promise<string> {
    const reply = await withTimeout(fetchSavedSecret(this.group.id));
    if (isError(reply) && failureKind(reply) !== 'unanswered') throw reply;
    if (reply && !isError(reply)) runInAction(() => this.take(reply));
    return this.item[name] ?? '';
  }

  private take(reply: SecretReply | undefined) {
    this.hasSecret = reply !== undefined;
    if (!reply) return;
    const held = readSecret(reply.secret);
    if (!held) throw new Error('The credentials are not an object');
    this.held = held;
    this.typed = this.changesIn(this.typed);
  }

  /** Changes a field without saving it. */
  type(name: keyof VaultItem, value: string) {
    this.typed = this.changesIn({ ...this.typed, [name]: value });
  }

  private changesIn(typed: Item): Item {
    const known = new Map<string, string>(Object.entries({ ...this.held, ...this.sent }));
    return Object.fromEntries(
      Object.entries(typed).filter(([name, value]) => value !== (known.get(name) ?? '')),
    );
  }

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
        // Responses to earlier requests may contain the former credentials.
        for (const request of ['hasSecret', 'newer', 'status']) this.cancelRequest(request);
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

  /**
   * Merges the changes into the latest version, as the service only accepts whole records. Returns the saved
   * record.
   */
  private async send(changes: Item, secretType?: SecretType) {
    const reply = this.isVaultEmpty ? undefined : await withTimeout(fetchSavedSecret(this.group.id));
    const latest = reply && !isError(reply) ? readSecret(reply.secret) : undefined;
    const all = { ...(latest ?? this.held), ...changes };
    const saved = await saveSecret(this.group.id, all, secretType);
    if (isError(saved)) return saved;
    this.group.vaultlet.resetRatings();
    return all;
  }

  /** Fills the form with input that couldn't be saved, and keeps it until it is saved or discarded. */
  restore(typed: Item) {
    this.typed = typed;
    UnfinishedGroups.keep(this.group);
  }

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

  get isUnsaved(): boolean {
    return Object.keys(this.typed).length > 0;
  }

  /** False while it is unknown whether the group has credentials. */
  get isVaultEmpty(): boolean {
    return this.hasSecret === false;
  }
}
