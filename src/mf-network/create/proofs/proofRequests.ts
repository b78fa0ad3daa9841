import { urlPath } from '@/lib/urls';
import { confirmChange } from '@/services/confirmChange';
import { fetchFinancial } from '@/services/fetchers';

export const proofKinds = ['RECEIPT', 'VAULTLET', 'TRANSACTION'] as const;
export type ProofKind = (typeof proofKinds)[number];

/** Returns the proofs that are accepted or pending verification. */
export async function fetchProofs(groupId: number): Promise<ProofKind[]> {
  const response = await fetchFinancial<{ proofAndStatus?: Partial<Record<ProofKind, string>> } | null>(
    urlPath`/proof/getProofStatusV2?sharingPostId=${groupId}`,
  );
  return proofKinds.filter((kind) =>
    ['PENDING_VERIFICATION', 'ACCEPTED'].includes(response?.proofAndStatus?.[kind] ?? ''),
  );
}

const wasSubmitted = (groupId: number, kind: ProofKind) => async () =>
  (await fetchProofs(groupId)).includes(kind);

/** `type` is the file extension, such as "pdf". */
export function uploadReceipt(groupId: number, file: File, type: string): Promise<unknown> {
  const body = new FormData();
  body.append('sharingPostId', String(groupId));
  body.append('proofFileType', type.toUpperCase());
  body.append('proof', file);
  const upload = fetchFinancial(
    '/proof/uploadReceiptProof',
    { method: 'POST', body },
    { noDefaultHeader: true },
  );
  return confirmChange(upload, wasSubmitted(groupId, 'RECEIPT'));
}

export function selectTransaction(groupId: number, transactionId: number): Promise<unknown> {
  const body = JSON.stringify({ transactionId, sharingPostId: groupId });
  const selection = fetchFinancial('/proof/selectProof', { method: 'POST', body });
  return confirmChange(selection, wasSubmitted(groupId, 'TRANSACTION'));
}
