import type { TransactionHandler, TransactionHandlers, TransactionType } from './PendingTransaction';

let ways: TransactionHandlers = {};

/** The app tells once, before its first page, how each kind is followed where no page that began it is open. */
export function setTransactionHandlers(given: TransactionHandlers): void {
  ways = given;
}

/** Also for a press in a micro-frontend, which can't reach what tells an end elsewhere. */
export async function transactionHandlerOf(kind: TransactionType): Promise<TransactionHandler> {
  const way = await ways[kind]?.();
  if (!way) throw new Error(`Nobody follows a movement of the kind ${kind}`);
  return way as TransactionHandler;
}
