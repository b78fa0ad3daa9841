import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';
import { importedTransactions } from '../../world/bankTransactions.ts';
import { findGroup } from '../../world/find.ts';
import { proofStatusesOf, submitProof } from '../../world/proofs.ts';
import { assertOwner } from '../../world/standing.ts';

const MAX_BYTES = 5 * 1024 * 1024;
/** MIME type and magic bytes of the accepted file types. */
const receiptTypes: Record<string, { type: string; beginning: string }> = {
  PDF: { type: 'application/pdf', beginning: '%PDF-' },
  PNG: { type: 'image/png', beginning: '\x89PNG' },
  JPG: { type: 'image/jpeg', beginning: '\xff\xd8\xff' },
};

/** Checks the content as well as the declared type, because the operator opens the file. */
async function readReceipt(file: unknown, typeName: unknown): Promise<File> {
  const type = receiptTypes[String(typeName)];
  if (!type || !(file instanceof File) || file.size > MAX_BYTES) refuse(400, 'MISSING_DATA');
  const firstBytes = Buffer.from(await file.slice(0, 8).arrayBuffer()).toString('latin1');
  if (!firstBytes.startsWith(type.beginning)) refuse(400, 'MISSING_DATA');
  return new File([file], file.name, { type: type.type });
}

/** Proof that group owners have the subscription they share. */
export const proofs = new Hono<Env>()
  .get('/proof/getProofStatusV2', signedIn, (c) => {
    const group = findGroup(c.req.query('sharingPostId'));
    assertOwner(c.var.account, group);
    return c.json({ proofAndStatus: proofStatusesOf(group) });
  })

  .post('/proof/uploadReceiptProof', signedIn, async (c) => {
    const { sharingPostId, proofFileType, proof } = fieldsOf<Record<string, unknown>>(c.var.body);
    const file = await readReceipt(proof, proofFileType);
    submitProof(c.var.account, sharingPostId, { kind: 'RECEIPT', what: file.name, file });
    return emptyResponse(c);
  })

  .post('/proof/selectProof', signedIn, (c) => {
    const { transactionId, sharingPostId } = fieldsOf<Record<string, number>>(c.var.body);
    const transaction =
      importedTransactions(c.var.account).find(({ id }) => id === transactionId) ??
      refuse(404, 'BANK_TRANSACTION_NOT_EXISTS');
    const { creditorName, debtorName, transactionAmount, remittanceInformationUnstructured } = transaction;
    const name = creditorName ?? debtorName ?? remittanceInformationUnstructured;
    const description = `${name}, ${transactionAmount.amount} ${transactionAmount.currency}, ${transaction.valueDate}`;
    submitProof(c.var.account, sharingPostId, { kind: 'TRANSACTION', what: description });
    return emptyResponse(c);
  });
