import type { TransactionHandler, TransactionHandlers, TransactionType } from './PendingTransaction';

let handlers: TransactionHandlers = {};

/** Registers the handlers of all features. Called once, before the first page opens. */
export function setTransactionHandlers(all: TransactionHandlers): void {
  handlers = all;
}

/**
 * Loads the handler of a kind. Micro-frontends use it too, as they can't import the handler of the main app.
 */
export async function transactionHandlerOf(kind: TransactionType): Promise<TransactionHandler> {
  const handler = await handlers[kind]?.();
  if (!handler) throw new Error(`No handler for transactions of type ${kind}`);
  return handler as TransactionHandler;
}
