import type { Transaction } from '../seeds/money.ts';
import { state } from '../state.ts';
import { newId } from '../world/newId.ts';

type NewTransaction<Kind extends Transaction> = Kind extends Transaction ? Omit<Kind, 'id' | 'at'> : never;

/** Adds a movement of money to the ledger. A repeated idempotency id returns the earlier movement instead. */
export function recordTransaction<Kind extends Transaction>(fields: NewTransaction<Kind>): Kind {
  const earlier = state.ledger.find(
    (entry) =>
      entry.kind === fields.kind &&
      entry.accountId === fields.accountId &&
      entry.idempotencyId === fields.idempotencyId,
  );
  if (earlier) return earlier as Kind;
  const transaction = { ...fields, id: newId(), at: new Date().toISOString() } as unknown as Kind;
  state.ledger.push(transaction);
  return transaction;
}

export const transactionsOf = <Kind extends Transaction['kind']>(kind: Kind) =>
  state.ledger.filter((one): one is Extract<Transaction, { kind: Kind }> => one.kind === kind);

export const lastCharge = (accountId: number, groupId: number) =>
  transactionsOf('charge').findLast((one) => one.accountId === accountId && one.groupId === groupId);
