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

/** What was paid so long ago can have run out, and its id would bring up that one instead of paying anew. */
const isOutdated = ({ name, since }: PendingTransaction) => !name && Date.now() - since > LONGEST_KEPT_MS;

/**
 * Puts what a press wants into the record, or finds there what it goes on with. Nothing when that has just ended: then a new
 * one has to be agreed on.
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
      // Whoever wants something else only hears how this one ends.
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

/** Puts into the record what the service tells of, unless it is there already. */
async function noteFound(way: TransactionHandler, found: FoundTransaction): Promise<string> {
  // What wasn't agreed on here has no means: nobody sends it a second time.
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

/** Goes on asking, in peace, about what waits for a press: it may have arrived all the same. */
async function followOn(id: string, way: TransactionHandler, press?: Press): Promise<Outcome> {
  const outcome = await follow(id, way, press);
  if (outcome === 'waits') void resumeLater();
  return outcome;
}

/** Nobody waits in front of what waits: the older it is, the longer the pauses. */
async function resumeLater() {
  const isNewest = quietAsking.start();
  const waiting = TransactionRecord.all.filter((one) => !isInProgress(one));
  const age = Date.now() - Math.max(...waiting.map(({ since }) => since));
  await sleepUntilOnline(Math.min(Math.max(age / 5, SHORTEST_QUIET_MS), LONGEST_QUIET_MS));
  await whenLookedAt();
  if (isNewest()) await PendingTransactions.resume();
}

/**
 * The user's money on its way, whatever page is open: the app asks on until the service has said how a movement ended, and
 * tells it once. While it is on its way no other one for the same can begin.
 */
export const PendingTransactions = {
  /** Also those that wait for a press. */
  get all(): readonly PendingTransaction[] {
    return TransactionRecord.all;
  },

  inProgress: (kind: TransactionType): PendingTransaction[] =>
    TransactionRecord.all.filter((one) => one.kind === kind && isInProgress(one)),

  find: (kind: TransactionType, matter?: string): PendingTransaction | undefined =>
    PendingTransactions.inProgress(kind).find((one) => matter === undefined || one.matter === matter),

  /**
   * For a press: begins a movement, and gives how it stands once that is known, or that only another press can help. One
   * for the same matter that is on its way is followed instead. One that waits goes on under its id if the terms are the
   * same; on others a new one begins beside it. Gives nothing where another tab has told the end, or somebody else is
   * signed in.
   *
   * Unless one is on its way, `isAgreed` asks whether what the button says still holds. Otherwise nothing begins, nor
   * without an answer, which is raised. Meanwhile no other tab begins one of the kind, so none can end unseen.
   *
   * `isWanted` tells whether whoever has pressed is still there (`trackPresence`). If not, nothing begins and nothing is raised.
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

  /** For one of which the service tells, begun on another device perhaps: it is followed and told like those from here. */
  async adopt<Details>(
    way: TransactionHandler<Details>,
    found: FoundTransaction<Details>,
  ): Promise<TransactionState> {
    const id = await noteFound(way as TransactionHandler, found);
    const outcome = await followOn(id, way as TransactionHandler);
    return outcome === 'failed before' ? undefined : outcome;
  },

  /**
   * Goes on with what was begun before the page was loaded, or in another tab, and with what may have arrived all the same.
   * False when the code for some of it didn't come.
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
