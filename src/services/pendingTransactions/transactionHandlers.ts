import type { TransactionHandler, TransactionHandlers, TransactionType } from './PendingTransaction';

let ways: TransactionHandlers = {};

/** Registers the handlers of all features. Called once, before the first page opens. */
export function setTransactionHandlers(given: TransactionHandlers): void {
  ways = given;
}

/**
 * Loads the handler of a kind. Micro-frontends use it too, as they can't import the handler of the main app.
 */
export async function transactionHandlerOf(kind: TransactionType): Promise<TransactionHandler> {
  const way = await ways[kind]?.();
  if (!way) throw new Error(`Nobody follows a movement of the kind ${kind}`);
  return way as TransactionHandler;
}
