import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Group } from '../seeds/groups.ts';
import type { Proof } from '../seeds/proofs.ts';
import { state } from '../state.ts';
import { newId } from './newId.ts';

/** Owners can submit one proof of each kind, and another one after a refusal. */
export function submitProof(owner: Account, groupId: unknown, proof: Pick<Proof, 'kind' | 'what' | 'file'>) {
  const group = state.groups.find(({ id }) => id === Number(groupId)) ?? refuse(404, 'UNKNOWN_POST');
  if (group.ownerId !== owner.id) refuse(403, 'USER_NOT_AUTHORIZED');
  const earlier = state.proofs.find((one) => one.groupId === group.id && one.kind === proof.kind);
  if (earlier && earlier.status !== 'REFUSED') refuse(409, 'PROOF_ALREADY_SAVED');
  state.proofs = state.proofs.filter((one) => one !== earlier);
  state.proofs.push({ ...proof, id: newId(), groupId: group.id, status: 'PENDING_VERIFICATION' });
}

export const proofStatusesOf = (group: Pick<Group, 'id'>) =>
  Object.fromEntries(
    state.proofs.filter(({ groupId }) => groupId === group.id).map(({ kind, status }) => [kind, status]),
  );
