import { beforeEach, expect, it, vi } from 'vitest';
import { updateSharedRecord } from '@/device/sharedRecord';
import { resetSignedInStores } from '@/lib/BaseStore';
import { speedUp } from '../../../sandbox/testing/speedUp';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { ErrorValue } from '../AppError';
import {
  NOT_FOUND,
  type PendingTransaction,
  type TransactionHandler,
  type TransactionResult,
  type TransactionState,
} from './PendingTransaction';
import { PendingTransactions } from './PendingTransactions';
import { setTransactionHandlers } from './transactionHandlers';

const sandbox = useSandbox();
const { setTimeout: realSetTimeout } = globalThis;

const LOST = new ErrorValue({ code: 'ERR_NETWORK' });
const REFUSED = new ErrorValue({ message: 'NO' }, 400);
const TAKEN = new ErrorValue({ message: 'TAKEN' }, 409);

/** Errors of the next requests to send a transaction. Once the list is empty, sending succeeds. */
let sendErrors: Error[];
/** The next states that the service reports, in order. */
let states: TransactionState[];
let sentIds: string[];
let results: TransactionResult[];

const createHandler = (): TransactionHandler => ({
  kind: 'share',
  createId: () => crypto.randomUUID(),
  async send({ id }) {
    sentIds.push(id);
    const error = sendErrors.shift();
    if (error) throw error;
    return `name of ${id}`;
  },
  fetchState: async ({ name }) => (name ? states.shift() : 'waits'),
  isTaken: (reason) => reason === TAKEN,
  notify: (_transaction, result) => results.push(result),
});

const terms = {
  matter: '12',
  amount: { value: 5, currency: 'EUR' as const },
  means: 'visa,4242',
  details: {},
};
const countDistinctIds = () => new Set(sentIds).size;

const start = (
  handler: TransactionHandler,
  startTerms = terms,
  isAgreed?: () => Promise<boolean>,
  isPresent = () => true,
) => PendingTransactions.start(handler, startTerms, isPresent, isAgreed);

beforeEach(async () => {
  speedUp(100);
  sendErrors = [];
  states = [{ isDone: true }];
  sentIds = [];
  results = [];
  setTransactionHandlers({});
  await sandbox.signIn('member@mivelo.test');
});

it('is in progress until the result is known, and notifies the user once', async () => {
  states = [];
  const presses = [start(createHandler(), terms), start(createHandler(), terms)];
  await vi.waitFor(() =>
    expect(PendingTransactions.find('share', '12')).toMatchObject({ amount: terms.amount }),
  );
  states = [{ isDone: false, reason: 'card' }];
  expect(await Promise.all(presses)).toEqual([
    { isDone: false, reason: 'card' },
    { isDone: false, reason: 'card' },
  ]);
  expect([sentIds.length, results.length, PendingTransactions.all.length]).toEqual([1, 1, 0]);
});

it('sends the transaction again, with the same id, only when the user presses again', async () => {
  sendErrors = [LOST, LOST];
  expect(await start(createHandler(), terms)).toBe('waits');
  expect([PendingTransactions.find('share'), results.length]).toEqual([undefined, 0]);
  await PendingTransactions.resume();
  expect(sentIds).toHaveLength(1);
  expect(await start(createHandler(), terms)).toBe('waits');
  expect([sentIds.length, countDistinctIds()]).toEqual([2, 1]);
});

it('starts a new transaction if the previous attempt turns out to have failed', async () => {
  sendErrors = [LOST];
  expect(await start(createHandler(), terms)).toBe('waits');
  states = [{ isDone: false, reason: 'the old card' }, { isDone: true }];
  expect(await start(createHandler(), terms)).toEqual({ isDone: true });
  expect([sentIds.length, countDistinctIds(), results]).toEqual([3, 2, [{ isDone: true }]]);
});

it('starts a new transaction if the waiting one is more than a day old', async () => {
  sendErrors = [LOST];
  expect(await start(createHandler(), terms)).toBe('waits');
  await updateSharedRecord<PendingTransaction[]>('money-on-its-way', (all = []) =>
    all.map((one) => ({ ...one, since: 0 })),
  );
  expect(await start(createHandler(), terms)).toEqual({ isDone: true });
  expect([countDistinctIds(), results.length, PendingTransactions.all]).toEqual([2, 1, []]);
});

it('follows the waiting transaction if the service refuses a new one on other terms because of it', async () => {
  const otherTerms = { ...terms, amount: { ...terms.amount, value: 6 } };
  sendErrors = [LOST];
  expect(await start(createHandler(), terms)).toBe('waits');
  sendErrors = [TAKEN];
  expect(await start(createHandler(), otherTerms)).toEqual({ isDone: true });
  const [first, second, third] = sentIds;
  expect([second === first, third === first, results.length, PendingTransactions.all]).toEqual([
    false,
    true,
    1,
    [],
  ]);

  sendErrors = [LOST];
  expect(await start(createHandler(), terms)).toBe('waits');
  states = [{ isDone: false }, { isDone: true }];
  await start(createHandler(), otherTerms);
  expect(PendingTransactions.all).toHaveLength(1);
  expect(await start(createHandler(), otherTerms)).toEqual({ isDone: true });
  expect(PendingTransactions.all).toEqual([]);
});

it('notifies the user without another press when a waiting transaction has arrived after all', async () => {
  let state: TransactionState = 'waits';
  const handler = { ...createHandler(), fetchState: async () => state };
  setTransactionHandlers({ share: async () => handler });
  sendErrors = [LOST];
  expect(await start(handler, terms)).toBe('waits');
  state = undefined;
  await vi.waitFor(() => expect(PendingTransactions.find('share', '12')).toBeDefined());
  state = { isDone: true };
  await vi.waitFor(() => expect(results).toEqual([state]));
  expect(sentIds).toHaveLength(1);
});

it("fails a transaction that the service doesn't know, but not after network errors", async () => {
  let failure = LOST;
  const failingFetch = vi.fn(() => Promise.reject(failure));
  const press = start({ ...createHandler(), fetchState: failingFetch }, terms);
  await vi.waitFor(() => expect(failingFetch.mock.calls.length).toBeGreaterThan(2));
  expect(PendingTransactions.find('share')).toBeDefined();
  failure = new ErrorValue({ message: 'UNKNOWN' }, 404);
  expect(await press).toBe(NOT_FOUND);
  expect([results, PendingTransactions.all]).toEqual([[NOT_FOUND], []]);
});

it.each([
  ['succeeds if it has', { isDone: true }, 0],
  ['reports a failure if nothing is found', new ErrorValue({ message: 'UNKNOWN' }, 404), 1],
])(
  'checks whether money has moved before it reports a failure, and %s',
  async (_, stateWithoutName, times) => {
    const fetchState = vi.fn(async ({ name }: PendingTransaction): Promise<TransactionState> => {
      if (!name && !(stateWithoutName instanceof Error)) return stateWithoutName;
      throw new ErrorValue({ message: 'UNKNOWN' }, 404);
    });
    await start({ ...createHandler(), fetchState }, terms);
    expect(results).toEqual([times ? NOT_FOUND : stateWithoutName]);
  },
);

it.each([
  ['reports a failure', { isDone: false }, 1],
  ['does not report a success', { isDone: true }, 0],
])('%s that another tab has already reported', async (_, state, times) => {
  const fetchState = async () => {
    await updateSharedRecord('money-on-its-way', () => []);
    return state;
  };
  expect(await start({ ...createHandler(), fetchState }, terms)).toEqual(state);
  expect(results).toHaveLength(times);
});

it("starts nothing if the terms are out of date, and doesn't check them while a transaction is in progress", async () => {
  const isAgreed = vi.fn(async () => false);
  expect(await start(createHandler(), terms, isAgreed)).toBeUndefined();
  await expect(start(createHandler(), terms, () => Promise.reject(LOST))).rejects.toBe(LOST);
  expect([sentIds.length, PendingTransactions.all.length]).toEqual([0, 0]);
  states = [];
  void start(createHandler(), terms);
  await vi.waitFor(() => expect(PendingTransactions.find('share')).toBeDefined());
  const createNewId = vi.fn(() => crypto.randomUUID());
  const press = start({ ...createHandler(), createId: createNewId }, terms, isAgreed);
  await vi.waitFor(() => expect(createNewId).toHaveBeenCalled());
  states = [{ isDone: true }];
  expect(await press).toEqual({ isDone: true });
  expect([sentIds.length, isAgreed.mock.calls.length]).toEqual([1, 1]);
});

it.each([
  ['the terms are up to date', async () => true],
  ['the check of the terms fails', () => Promise.reject(LOST)],
])('starts nothing and reports nothing once the user has left the page, when %s', async (_, checkTerms) => {
  let isOnPage = true;
  const isAgreed = () => {
    isOnPage = false;
    return checkTerms();
  };
  expect(await start(createHandler(), terms, isAgreed, () => isOnPage)).toBeUndefined();
  expect([sentIds, results, PendingTransactions.all]).toEqual([[], [], []]);
});

it('starts nothing in a page that the browser shows again, as the user may have paid on another since', async () => {
  const isAgreed = async () => window.dispatchEvent(new Event('pagehide'));
  expect(await start(createHandler(), terms, isAgreed)).toBeUndefined();
  expect([sentIds, PendingTransactions.all]).toEqual([[], []]);
});

it('completes a started transaction after the user has left the page', async () => {
  let isOnPage = true;
  const handler = {
    ...createHandler(),
    send: (one: PendingTransaction) => {
      isOnPage = false;
      return createHandler().send(one);
    },
  };
  expect(await start(handler, terms, undefined, () => isOnPage)).toEqual({ isDone: true });
  expect(results).toEqual([{ isDone: true }]);
});

it('checks the terms if the transaction in progress ends at the moment of the press', async () => {
  states = [];
  void start(createHandler(), terms);
  await vi.waitFor(() => expect(PendingTransactions.find('share')).toBeDefined());
  const isAgreed = vi.fn(async () => false);
  const createNewId = () => {
    void updateSharedRecord('money-on-its-way', () => []);
    return crypto.randomUUID();
  };
  expect(await start({ ...createHandler(), createId: createNewId }, terms, isAgreed)).toBeUndefined();
  expect([sentIds.length, isAgreed.mock.calls.length]).toEqual([1, 1]);
});

it('starts nothing if another user signs in during the check of the terms', async () => {
  const isAgreed = async () => {
    resetSignedInStores();
    await sandbox.signIn('owner@mivelo.test');
    return true;
  };
  expect(await start(createHandler(), terms, isAgreed)).toBeUndefined();
  expect([sentIds, PendingTransactions.all]).toEqual([[], []]);
});

it('ignores an earlier failure when the user presses again during a request for the state', async () => {
  sendErrors = [LOST];
  expect(await start(createHandler(), terms)).toBe('waits');
  let resolveState: ((state: TransactionState) => void) | undefined;
  const fetchState = vi.fn(async () => states.shift());
  fetchState.mockImplementationOnce(() => new Promise((resolve) => (resolveState = resolve)));
  setTransactionHandlers({ share: async () => ({ ...createHandler(), fetchState }) });
  await PendingTransactions.resume();
  await vi.waitFor(() => expect(resolveState).toBeDefined());
  states = [{ isDone: false, reason: 'the old card' }, { isDone: true }];
  const press = start(createHandler(), terms);
  await vi.waitFor(() => expect(PendingTransactions.find('share')).toBeDefined());
  await new Promise((resolve) => realSetTimeout(resolve, 50));
  resolveState?.('waits');
  expect(await press).toEqual({ isDone: true });
  expect([countDistinctIds(), results]).toEqual([2, [{ isDone: true }]]);
});

it("opens the bank's confirmation once per press, even for a transaction that had already arrived", async () => {
  states = ['waits', 'waits', { isDone: true }];
  const handler = {
    ...createHandler(),
    fetchState: async (_transaction: unknown, isPressed: boolean) => (isPressed ? states.shift() : 'waits'),
  };
  expect(await start(handler, terms)).toBe('waits');
  expect(await start(handler, terms)).toBe('waits');
  expect(await start(handler, terms)).toEqual({ isDone: true });
  expect(sentIds).toHaveLength(1);
});

it('follows a transaction from another device, and sends no other in the meantime', async () => {
  let state: TransactionState;
  const createNewId = vi.fn(() => crypto.randomUUID());
  const handler = { ...createHandler(), createId: createNewId, fetchState: async () => state };
  const { means: _, ...foundTransaction } = terms;
  const adoption = PendingTransactions.adopt(handler, foundTransaction);
  await vi.waitFor(() => expect(PendingTransactions.find('share', '12')).toBeDefined());
  const press = start(handler, terms);
  await vi.waitFor(() => expect(createNewId).toHaveBeenCalledTimes(2));
  state = { isDone: true };
  expect(await Promise.all([adoption, press])).toEqual([state, state]);
  expect([sentIds.length, results.length]).toEqual([0, 1]);
});

it('reports after a reload that a waiting transaction has succeeded', async () => {
  sendErrors = [LOST];
  expect(await start(createHandler(), terms)).toBe('waits');
  resetSignedInStores();
  setTransactionHandlers({
    share: async () => ({ ...createHandler(), fetchState: async () => ({ isDone: true }) }),
  });
  await PendingTransactions.resume();
  await vi.waitFor(() => expect(results).toEqual([{ isDone: true }]));
  expect(sentIds).toHaveLength(1);
});

it('warns about pending transactions without a handler', async () => {
  sendErrors = [LOST];
  await start(createHandler(), terms);
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  expect(await PendingTransactions.resume()).toBe(false);
  expect(warn.mock.lastCall?.join()).toContain('share');
});

it('starts a new transaction after a refusal', async () => {
  sendErrors = [REFUSED];
  expect(await start(createHandler(), terms)).toEqual({ isDone: false, reason: REFUSED });
  expect(await start(createHandler(), terms)).toEqual({ isDone: true });
  expect([results.length, countDistinctIds()]).toEqual([2, 2]);
});

it('hides pending transactions from other users, and resumes them for their owner', async () => {
  states = [];
  void start(createHandler(), terms);
  await vi.waitFor(() => expect(PendingTransactions.find('share')).toBeDefined());
  resetSignedInStores();
  await sandbox.signIn('owner@mivelo.test');
  setTransactionHandlers({ share: async () => createHandler() });
  await PendingTransactions.resume();
  expect(PendingTransactions.all).toEqual([]);
  await sandbox.signIn('member@mivelo.test');
  states = [{ isDone: true }];
  await PendingTransactions.resume();
  await vi.waitFor(() => expect(results).toHaveLength(1));
  expect(sentIds).toHaveLength(1);
});
