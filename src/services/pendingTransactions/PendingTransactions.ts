import { withTabLock } from '@/device/tabLock';
import { latestOnly } from '@/lib/latestOnly';
import { sleepUntilOnline } from '@/lib/sleepUntilOnline';
import { toResult } from '../AppError';
import { MAX_ID_AGE_MS } from '../idempotency';
import { session, userOf } from '../session';
import { follow, isFollowed, type Outcome, type Press, whenTabVisible } from './follow';
import type {
  FoundTransaction,
  PendingTransaction,
  TransactionHandler,
  TransactionState,
  TransactionType,
} from './PendingTransaction';
import { isForSameItem, isInProgress, otherTabs, TransactionRecord } from './TransactionRecord';
import { transactionHandlerOf } from './transactionHandlers';

const MIN_POLL_INTERVAL_MS = 5000;
const MAX_POLL_INTERVAL_MS = 600_000;

type Terms<Details> = Pick<
  PendingTransaction<Details>,
  'matter' | 'amount' | 'arriving' | 'means' | 'details'
>;

const backgroundPolling = latestOnly();

const termsOf = ({ amount, means }: PendingTransaction) =>
  [amount.value.toFixed(2), amount.currency, means].join();

function createTransaction<Details>(
  handler: TransactionHandler<Details>,
  terms: Terms<Details>,
): PendingTransaction<Details> {
  const user = userOf(session.token);
  return { ...terms, kind: handler.kind, id: handler.createId(), stage: 'sending', user, since: Date.now() };
}

/**
 * Whether a transaction without a `name` is too old to be sent again. After a day, its idempotency key could
 * return an old payment whose period is over.
 */
const isOutdated = ({ name, since }: PendingTransaction) => !name && Date.now() - since > MAX_ID_AGE_MS;

/**
 * Adds the new transaction to the record, or finds the existing one that the press continues. Returns
 * undefined if `isAgreed` is false and the transaction in progress has just ended: the terms must be checked
 * before a new one starts.
 */
async function startOrContinue(
  transaction: PendingTransaction,
  isAgreed: boolean,
  isPresent: () => boolean,
): Promise<{ id: string; press?: Press } | undefined> {
  const isSame = (one: PendingTransaction) => termsOf(one) === termsOf(transaction);
  let transactionToFollow: { id: string; press?: Press } | undefined;
  await TransactionRecord.change((all) => {
    const others = all.filter((one) => isForSameItem(one, transaction));
    const current = others.find(isInProgress);
    if (current) {
      // On other terms, the press only waits for the result of the transaction in progress.
      transactionToFollow = { id: current.id, ...(isSame(current) && { press: {} }) };
      return all;
    }
    if (!isAgreed) return all;
    const previous = others.find((one) => isSame(one) && !isOutdated(one));
    const { id, name } = previous ?? transaction;
    transactionToFollow = { id, press: { isAfterAnother: previous !== undefined, isPresent } };
    const rest = all.filter((one) => one !== previous);
    return [
      ...rest.map((one) => (others.includes(one) ? { ...one, hasSuccessor: true } : one)),
      { ...transaction, id, name },
    ];
  });
  return transactionToFollow;
}

/** Adds a transaction that the service reports, unless the record already has it. Returns its id. */
async function recordFound(handler: TransactionHandler, foundTransaction: FoundTransaction): Promise<string> {
  // No press matches an empty `means`, so the transaction is never sent again.
  const transaction: PendingTransaction = {
    ...createTransaction(handler, { ...foundTransaction, means: '' }),
    stage: 'underway',
  };
  let { id } = transaction;
  await TransactionRecord.change((all) => {
    const others = all.filter((one) => isForSameItem(one, transaction));
    const existing = others.find(isInProgress) ?? others.at(-1);
    id = existing?.id ?? transaction.id;
    if (!existing) return [...all, transaction];
    if (isInProgress(existing)) return all;
    return all.map((one) => (one === existing ? { ...one, stage: 'underway' } : one));
  });
  return id;
}

/**
 * Follows a transaction. If it ends up waiting for a press, the app keeps polling in the background: the
 * service may have received it.
 */
async function followAndPoll(id: string, handler: TransactionHandler, press?: Press): Promise<Outcome> {
  const outcome = await follow(id, handler, press);
  if (outcome === 'waits') void pollInBackground();
  return outcome;
}

/** Polls the waiting transactions in the background. The older they are, the longer the interval. */
async function pollInBackground() {
  const isNewest = backgroundPolling.start();
  const waitingTransactions = TransactionRecord.all.filter((one) => !isInProgress(one));
  const age = Date.now() - Math.max(...waitingTransactions.map(({ since }) => since));
  await sleepUntilOnline(Math.min(Math.max(age / 5, MIN_POLL_INTERVAL_MS), MAX_POLL_INTERVAL_MS));
  await whenTabVisible();
  if (isNewest()) await PendingTransactions.resume();
}

/**
 * The user's pending payments, payouts and orders. The app polls them on every page until the result is
 * known, and notifies the user once.
 */
export const PendingTransactions = {
  /** Includes transactions that wait for another press. */
  get all(): readonly PendingTransaction[] {
    return TransactionRecord.all;
  },

  inProgress: (kind: TransactionType): PendingTransaction[] =>
    TransactionRecord.all.filter((one) => one.kind === kind && isInProgress(one)),

  find: (kind: TransactionType, matter?: string): PendingTransaction | undefined =>
    PendingTransactions.inProgress(kind).find((one) => matter === undefined || one.matter === matter),

  /**
   * Starts a transaction when the user presses the button. If there is already one for the same `matter`:
   * - in progress: follows the existing one;
   * - waiting, on the same terms: sends the existing one again with the same `id`;
   * - waiting, on other terms: starts the new one beside it.
   *
   * Resolves with the result, or with 'waits' if only another press can continue the transaction. Resolves
   * with undefined if nothing was started, if another tab has reported the result, or if the user has signed
   * out.
   *
   * `isAgreed` checks whether the terms on the button, such as the price, are still up to date. It isn't
   * called if a transaction is in progress. If it returns false, nothing starts; if it rejects, so does
   * `start`. While `isAgreed` runs, no other tab can start a transaction of this kind, unless the user leaves the
   * app: then nothing starts here, even if the browser shows this page again.
   *
   * `isPresent` returns false once the user has left the page (see `trackPresence`). Then nothing starts, and
   * errors are ignored.
   */
  async start<Details>(
    handler: TransactionHandler<Details>,
    terms: Terms<Details>,
    isPresent: () => boolean,
    isAgreed: () => Promise<boolean> = async () => true,
  ): Promise<TransactionState> {
    const isSameUser = latestOnly().start();
    for (;;) {
      let isCancelled = false;
      const starting = withTabLock(`money-on-its-way ${handler.kind}`, async (isHeld) => {
        await TransactionRecord.read();
        const isNew = PendingTransactions.find(handler.kind, terms.matter) === undefined;
        isCancelled = (isNew && !((await isAgreed()) && isPresent() && isHeld())) || !isSameUser();
        return isCancelled ? undefined : startOrContinue(createTransaction(handler, terms), isNew, isPresent);
      });
      const [failure, transactionToFollow] = await toResult(starting);
      if (failure && isPresent()) throw failure;
      if (failure || isCancelled) return undefined;
      if (!transactionToFollow) continue;
      const outcome = await followAndPoll(
        transactionToFollow.id,
        handler as TransactionHandler,
        transactionToFollow.press,
      );
      if (outcome !== 'failed before') return outcome;
    }
  },

  /** Follows a transaction that the service reports, e.g. one started on another device. */
  async adopt<Details>(
    handler: TransactionHandler<Details>,
    foundTransaction: FoundTransaction<Details>,
  ): Promise<TransactionState> {
    const id = await recordFound(handler as TransactionHandler, foundTransaction);
    const outcome = await followAndPoll(id, handler as TransactionHandler);
    return outcome === 'failed before' ? undefined : outcome;
  },

  /**
   * Continues the transactions that were started before a reload or in another tab, and checks the waiting
   * ones. Returns false if a handler couldn't be loaded.
   */
  async resume(): Promise<boolean> {
    let hasAllHandlers = true;
    await TransactionRecord.read();
    for (const { id, kind } of TransactionRecord.all) {
      if (isFollowed(id)) continue;
      try {
        void followAndPoll(id, await transactionHandlerOf(kind));
      } catch (failure) {
        console.warn('Failed to load a transaction handler', failure);
        hasAllHandlers = false;
      }
    }
    return hasAllHandlers;
  },
};

otherTabs.onmessage = () => void PendingTransactions.resume();
