import type { Movement } from '../seeds/money.ts';
import { state } from '../state.ts';
import { newId } from '../world/newId.ts';

type Wanted<Kind extends Movement> = Kind extends Movement ? Omit<Kind, 'id' | 'at'> : never;

/** Adds a movement of money to the ledger. A repeated idempotency id returns the earlier movement instead. */
export function recordTransaction<Kind extends Movement>(fields: Wanted<Kind>): Kind {
  const earlier = state.ledger.find(
    (one) =>
      one.kind === fields.kind &&
      one.accountId === fields.accountId &&
      one.idempotencyId === fields.idempotencyId,
  );
  if (earlier) return earlier as Kind;
  const movement = { ...fields, id: newId(), at: new Date().toISOString() } as unknown as Kind;
  state.ledger.push(movement);
  return movement;
}

export const transactionsOf = <Kind extends Movement['kind']>(kind: Kind) =>
  state.ledger.filter((one): one is Extract<Movement, { kind: Kind }> => one.kind === kind);

export const lastCharge = (accountId: number, groupId: number) =>
  transactionsOf('charge').findLast((one) => one.accountId === accountId && one.groupId === groupId);
