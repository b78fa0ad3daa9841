import { decrypt, encrypt } from '../encryption.ts';
import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Group, Secret, Verdict } from '../seeds/groups.ts';
import { state } from '../state.ts';
import { serviceOf } from './find.ts';
import { assertOwner, isMember } from './standing.ts';

export const secretOf = (group: Pick<Group, 'id'>): Secret | undefined =>
  state.secrets.find(({ groupId }) => groupId === group.id);

/** Members keep access while their payment is overdue. */
export const canSeeSecret = (account: Pick<Account, 'id'>, group: Group): boolean =>
  group.ownerId === account.id || isMember(account, group);

/** Status of the credentials, as reported by the last of the current members who tried them. */
export function secretStatusOf(group: Group): 'MISSING' | 'UNKNOWN' | Verdict['status'] {
  const secret = secretOf(group);
  if (!secret) return 'MISSING';
  const [latestVerdict] = Object.entries(secret.verdicts)
    .filter(([id]) => isMember({ id: Number(id) }, group))
    .sort(([, one], [, other]) => other.at.localeCompare(one.at));
  return latestVerdict?.[1].status ?? 'UNKNOWN';
}

/** Removes earlier verdicts, because nobody has tried the new credentials. */
export function saveSecret(owner: Account, group: Group, content: string, type: unknown): void {
  assertOwner(owner, group);
  const allowed = serviceOf(group).secretTypes;
  const existing = secretOf(group);
  const secretType =
    allowed.find((one) => one === type) ?? (type ? undefined : (existing?.type ?? allowed[0]));
  if (!content || !secretType) refuse(400, 'INVALID_SECRET');
  state.secrets = state.secrets.filter((one) => one !== existing);
  state.secrets.push({
    groupId: group.id,
    type: secretType,
    encrypted: encrypt(content),
    verdicts: {},
    seenBy: [],
  });
}

export function readSecret(account: Account, group: Group): { secret: string; hasSeenSecrets: boolean } {
  if (!canSeeSecret(account, group)) refuse(403, 'USER_NOT_AUTHORIZED');
  const secret = secretOf(group) ?? refuse(404, 'SECRET_NOT_FOUND');
  const hasSeenSecrets = secret.seenBy.includes(account.id);
  if (!hasSeenSecrets) secret.seenBy.push(account.id);
  return { secret: decrypt(secret.encrypted), hasSeenSecrets };
}

export function judgeSecret(member: Account, group: Group, verdict: unknown): void {
  if (!canSeeSecret(member, group) || group.ownerId === member.id) refuse(403, 'USER_NOT_AUTHORIZED');
  const secret = secretOf(group) ?? refuse(404, 'SECRET_NOT_FOUND');
  if (verdict !== 'VALID' && verdict !== 'WRONG') refuse(400, 'INVALID_STATUS');
  secret.verdicts[member.id] = { status: verdict, at: new Date().toISOString() };
}
