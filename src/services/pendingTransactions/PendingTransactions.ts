import { withTabLock } from '@/device/tabLock';
import { latestOnly } from '@/lib/latestOnly';
import { sleepUntilOnline } from '@/lib/sleepUntilOnline';
import { toResult } from '../AppError';
import { LONGEST_KEPT_MS } from '../idempotency';
import { session, userOf } from '../session';
import { follow, isFollowed, type Outcome, type Press, whenLookedAt } from './follow';
import type {
  FoundTransaction,
  PendingTransaction,
  TransactionHandler,
  TransactionState,
  TransactionType,
} from './PendingTransaction';
import { isForSameItem, isInProgress, otherTabs, TransactionRecord } from './TransactionRecord';
import { transactionHandlerOf } from './transactionHandlers';

const SHORTEST_QUIET_MS = 5000;
const LONGEST_QUIET_MS = 600_000;

type Terms<Details> = Pick<
  PendingTransaction<Details>,
  'matter' | 'amount' | 'arriving' | 'means' | 'details'
>;

const quietAsking = latestOnly();

const termsOf = ({ amount, means }: PendingTransaction) =>
  [amount.value.toFixed(2), amount.currency, means].join();

function draw<Details>(way: TransactionHandler<Details>, terms: Terms<Details>): PendingTransaction<Details> {
  const user = userOf(session.token);
  return { ...terms, kind: way.kind, id: way.createId(), stage: 'sending', user, since: Date.now() };
}

/**
 * After a day, a press means a new payment. The old idempotency key could return an old payment whose period
 * is over.
 */
const isOutdated = ({ name, since }: PendingTransaction) => !name && Date.now() - since > LONGEST_KEPT_MS;

/**
 * Adds the new transaction to the record, or finds the existing one that the press continues. Returns
 * undefined if `isAgreed` is false and the transaction in progress has just ended: the terms must be checked
 * before a new one starts.
 */
async function begin(
  wanted: PendingTransaction,
  isAgreed: boolean,
): Promise<{ id: string; press?: Press } | undefined> {
  const isSame = (one: PendingTransaction) => termsOf(one) === termsOf(wanted);
  let begun: { id: string; press?: Press } | undefined;
  await TransactionRecord.change((all) => {
    const others = all.filter((one) => isForSameItem(one, wanted));
    const onItsWay = others.find(isInProgress);
    if (onItsWay) {
      // On other terms, the press only waits for the result of the transaction in progress.
      begun = { id: onItsWay.id, ...(isSame(onItsWay) && { press: {} }) };
      return all;
    }
    if (!isAgreed) return all;
    const before = others.find((one) => isSame(one) && !isOutdated(one));
    const { id, name } = before ?? wanted;
    begun = { id, press: { isAfterAnother: before !== undefined } };
    const rest = all.filter((one) => one !== before);
    return [
      ...rest.map((one) => (others.includes(one) ? { ...one, hasSuccessor: true } : one)),
      { ...wanted, id, name },
    ];
  });
  return begun;
}

/** Adds a transaction that the service reports, unless the record already has it. Returns its id. */
async function noteFound(way: TransactionHandler, found: FoundTransaction): Promise<string> {
  // No press matches an empty `means`, so the transaction is never sent again.
  const wanted: PendingTransaction = { ...draw(way, { ...found, means: '' }), stage: 'underway' };
  let { id } = wanted;
  await TransactionRecord.change((all) => {
    const others = all.filter((one) => isForSameItem(one, wanted));
    const known = others.find(isInProgress) ?? others.at(-1);
    id = known?.id ?? wanted.id;
    if (!known) return [...all, wanted];
    if (isInProgress(known)) return all;
    return all.map((one) => (one === known ? { ...one, stage: 'underway' } : one));
  });
  return id;
}

/**
 * Follows a transaction. If it ends up waiting for a press, the app keeps polling in the background: the
 * service may have received it.
 */
async function followOn(id: string, way: TransactionHandler, press?: Press): Promise<Outcome> {
  const outcome = await follow(id, way, press);
  if (outcome === 'waits') void resumeLater();
  return outcome;
}

/** Polls the waiting transactions in the background. The older they are, the longer the interval. */
async function resumeLater() {
  const isNewest = quietAsking.start();
  const waiting = TransactionRecord.all.filter((one) => !isInProgress(one));
  const age = Date.now() - Math.max(...waiting.map(({ since }) => since));
  await sleepUntilOnline(Math.min(Math.max(age / 5, SHORTEST_QUIET_MS), LONGEST_QUIET_MS));
  await whenLookedAt();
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
   * - in progress: follows that one instead;
   * - waiting, on the same terms: sends that one again with the same `id`;
   * - waiting, on other terms: starts the new one beside it.
   *
   * Resolves with the result, or with 'waits' if only another press can continue the transaction. Resolves
   * with undefined if nothing was started, if another tab has reported the result, or if the user has signed
   * out.
   *
   * `isAgreed` checks whether the terms on the button, such as the price, are still up to date. It isn't
   * called while a transaction is in progress. If it returns false, nothing starts; if it rejects, so does
   * `start`. Meanwhile no other tab can start a transaction of this kind.
   *
   * `isWanted` returns false once the user has left the page (see `trackPresence`). Then nothing starts, and
   * errors are ignored.
   */
  async start<Details>(
    way: TransactionHandler<Details>,
    terms: Terms<Details>,
    isWanted: () => boolean,
    isAgreed: () => Promise<boolean> = async () => true,
  ): Promise<TransactionState> {
    const isSamePerson = latestOnly().start();
    for (;;) {
      let isCalledOff = false;
      const beginning = withTabLock(`money-on-its-way ${way.kind}`, async () => {
        await TransactionRecord.read();
        const isNew = PendingTransactions.find(way.kind, terms.matter) === undefined;
        isCalledOff = (isNew && !((await isAgreed()) && isWanted())) || !isSamePerson();
        return isCalledOff ? undefined : begin(draw(way, terms), isNew);
      });
      const [failure, begun] = await toResult(beginning);
      if (failure && isWanted()) throw failure;
      if (failure || isCalledOff) return undefined;
      if (!begun) continue;
      const outcome = await followOn(begun.id, way as TransactionHandler, begun.press);
      if (outcome !== 'failed before') return outcome;
    }
  },

  /** Follows a transaction that the service reports, e.g. one started on another device. */
  async adopt<Details>(
    way: TransactionHandler<Details>,
    found: FoundTransaction<Details>,
  ): Promise<TransactionState> {
    const id = await noteFound(way as TransactionHandler, found);
    const outcome = await followOn(id, way as TransactionHandler);
    return outcome === 'failed before' ? undefined : outcome;
  },

  /**
   * Continues the transactions that were started before a reload or in another tab, and checks the waiting
   * ones. Returns false if a handler couldn't be loaded.
   */
  async resume(): Promise<boolean> {
    let hasCode = true;
    await TransactionRecord.read();
    for (const { id, kind } of TransactionRecord.all) {
      if (isFollowed(id)) continue;
      try {
        void followOn(id, await transactionHandlerOf(kind));
      } catch (failure) {
        console.warn('Money on its way is not followed yet', failure);
        hasCode = false;
      }
    }
    return hasCode;
  },
};

otherTabs.onmessage = () => void PendingTransactions.resume();
