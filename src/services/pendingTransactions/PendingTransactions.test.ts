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
const { setTimeout: inFullTime } = globalThis;

const LOST = new ErrorValue({ code: 'ERR_NETWORK' });
const REFUSED = new ErrorValue({ message: 'NO' }, 400);
const TAKEN = new ErrorValue({ message: 'TAKEN' }, 409);

/** Errors of the next requests to send a transaction. Once the list is empty, sending succeeds. */
let troubles: Error[];
/** The next states that the service reports, in order. */
let standings: TransactionState[];
let sent: string[];
let told: TransactionResult[];

const way = (): TransactionHandler => ({
  kind: 'share',
  createId: () => crypto.randomUUID(),
  async send({ id }) {
    sent.push(id);
    const trouble = troubles.shift();
    if (trouble) throw trouble;
    return `name of ${id}`;
  },
  fetchState: async ({ name }) => (name ? standings.shift() : 'waits'),
  isTaken: (reason) => reason === TAKEN,
  notify: (_movement, ending) => told.push(ending),
});

const terms = {
  matter: '12',
  amount: { value: 5, currency: 'EUR' as const },
  means: 'visa,4242',
  details: {},
};
const ids = () => new Set(sent).size;

const start = (
  one: TransactionHandler,
  wanted = terms,
  isAgreed?: () => Promise<boolean>,
  isWanted = () => true,
) => PendingTransactions.start(one, wanted, isWanted, isAgreed);

beforeEach(async () => {
  speedUp(100);
  troubles = [];
  standings = [{ isDone: true }];
  sent = [];
  told = [];
  setTransactionHandlers({});
  await sandbox.signIn('member@mivelo.test');
});

it('is in progress until the result is known, and notifies the user once', async () => {
  standings = [];
  const presses = [start(way(), terms), start(way(), terms)];
  await vi.waitFor(() =>
    expect(PendingTransactions.find('share', '12')).toMatchObject({ amount: terms.amount }),
  );
  standings = [{ isDone: false, reason: 'card' }];
  expect(await Promise.all(presses)).toEqual([
    { isDone: false, reason: 'card' },
    { isDone: false, reason: 'card' },
  ]);
  expect([sent.length, told.length, PendingTransactions.all.length]).toEqual([1, 1, 0]);
});

it('sends the transaction again, with the same id, only when the user presses again', async () => {
  troubles = [LOST, LOST];
  expect(await start(way(), terms)).toBe('waits');
  expect([PendingTransactions.find('share'), told.length]).toEqual([undefined, 0]);
  await PendingTransactions.resume();
  expect(sent).toHaveLength(1);
  expect(await start(way(), terms)).toBe('waits');
  expect([sent.length, ids()]).toEqual([2, 1]);
});

it('starts a new transaction if the previous attempt turns out to have failed', async () => {
  troubles = [LOST];
  expect(await start(way(), terms)).toBe('waits');
  standings = [{ isDone: false, reason: 'the old card' }, { isDone: true }];
  expect(await start(way(), terms)).toEqual({ isDone: true });
  expect([sent.length, ids(), told]).toEqual([3, 2, [{ isDone: true }]]);
});

it('starts a new transaction if the waiting one is more than a day old', async () => {
  troubles = [LOST];
  expect(await start(way(), terms)).toBe('waits');
  await updateSharedRecord<PendingTransaction[]>('money-on-its-way', (all = []) =>
    all.map((one) => ({ ...one, since: 0 })),
  );
  expect(await start(way(), terms)).toEqual({ isDone: true });
  expect([ids(), told.length, PendingTransactions.all]).toEqual([2, 1, []]);
});

it('follows the waiting transaction if the service refuses a new one on other terms because of it', async () => {
  const other = { ...terms, amount: { ...terms.amount, value: 6 } };
  troubles = [LOST];
  expect(await start(way(), terms)).toBe('waits');
  troubles = [TAKEN];
  expect(await start(way(), other)).toEqual({ isDone: true });
  const [first, second, third] = sent;
  expect([second === first, third === first, told.length, PendingTransactions.all]).toEqual([
    false,
    true,
    1,
    [],
  ]);

  troubles = [LOST];
  expect(await start(way(), terms)).toBe('waits');
  standings = [{ isDone: false }, { isDone: true }];
  await start(way(), other);
  expect(PendingTransactions.all).toHaveLength(1);
  expect(await start(way(), other)).toEqual({ isDone: true });
  expect(PendingTransactions.all).toEqual([]);
});

it('notifies the user without another press when a waiting transaction has arrived after all', async () => {
  let standing: TransactionState = 'waits';
  const late = { ...way(), fetchState: async () => standing };
  setTransactionHandlers({ share: async () => late });
  troubles = [LOST];
  expect(await start(late, terms)).toBe('waits');
  standing = undefined;
  await vi.waitFor(() => expect(PendingTransactions.find('share', '12')).toBeDefined());
  standing = { isDone: true };
  await vi.waitFor(() => expect(told).toEqual([standing]));
  expect(sent).toHaveLength(1);
});

it("fails a transaction that the service doesn't know, but not after network errors", async () => {
  let failure = LOST;
  const asked = vi.fn(() => Promise.reject(failure));
  const press = start({ ...way(), fetchState: asked }, terms);
  await vi.waitFor(() => expect(asked.mock.calls.length).toBeGreaterThan(2));
  expect(PendingTransactions.find('share')).toBeDefined();
  failure = new ErrorValue({ message: 'UNKNOWN' }, 404);
  expect(await press).toBe(NOT_FOUND);
  expect([told, PendingTransactions.all]).toEqual([[NOT_FOUND], []]);
});

it.each([
  ['is done', { isDone: true }, 0],
  ['says so once nobody answers for it', new ErrorValue({ message: 'UNKNOWN' }, 404), 1],
])('checks whether money has moved before it reports a failure, and %s', async (_, elsewhere, times) => {
  const ask = vi.fn(async ({ name }: PendingTransaction): Promise<TransactionState> => {
    if (!name && !(elsewhere instanceof Error)) return elsewhere;
    throw new ErrorValue({ message: 'UNKNOWN' }, 404);
  });
  await start({ ...way(), fetchState: ask }, terms);
  expect(told).toEqual([times ? NOT_FOUND : elsewhere]);
});

it.each([
  ['says on a page that has paid in vain', { isDone: false }, 1],
  ['does not say again', { isDone: true }, 0],
])('%s that another tab has already reported', async (_, standing, times) => {
  const ask = async () => {
    await updateSharedRecord('money-on-its-way', () => []);
    return standing;
  };
  expect(await start({ ...way(), fetchState: ask }, terms)).toEqual(standing);
  expect(told).toHaveLength(times);
});

it("starts nothing if the terms are out of date, and doesn't check them while a transaction is in progress", async () => {
  const isAgreed = vi.fn(async () => false);
  expect(await start(way(), terms, isAgreed)).toBeUndefined();
  await expect(start(way(), terms, () => Promise.reject(LOST))).rejects.toBe(LOST);
  expect([sent.length, PendingTransactions.all.length]).toEqual([0, 0]);
  standings = [];
  void start(way(), terms);
  await vi.waitFor(() => expect(PendingTransactions.find('share')).toBeDefined());
  const drawId = vi.fn(() => crypto.randomUUID());
  const press = start({ ...way(), createId: drawId }, terms, isAgreed);
  await vi.waitFor(() => expect(drawId).toHaveBeenCalled());
  standings = [{ isDone: true }];
  expect(await press).toEqual({ isDone: true });
  expect([sent.length, isAgreed.mock.calls.length]).toEqual([1, 1]);
});

it.each([
  ['all still holds', async () => true],
  ['nobody says what holds', () => Promise.reject(LOST)],
])('starts nothing and reports nothing once the user has left the page, when %s', async (_, ask) => {
  let isThere = true;
  const isAgreed = () => {
    isThere = false;
    return ask();
  };
  expect(await start(way(), terms, isAgreed, () => isThere)).toBeUndefined();
  expect([sent, told, PendingTransactions.all]).toEqual([[], [], []]);
});

it('completes a started transaction after the user has left the page', async () => {
  let isThere = true;
  const leaving = {
    ...way(),
    send: (one: PendingTransaction) => {
      isThere = false;
      return way().send(one);
    },
  };
  expect(await start(leaving, terms, undefined, () => isThere)).toEqual({ isDone: true });
  expect(told).toEqual([{ isDone: true }]);
});

it('checks the terms if the transaction in progress ends at the moment of the press', async () => {
  standings = [];
  void start(way(), terms);
  await vi.waitFor(() => expect(PendingTransactions.find('share')).toBeDefined());
  const isAgreed = vi.fn(async () => false);
  const drawId = () => {
    void updateSharedRecord('money-on-its-way', () => []);
    return crypto.randomUUID();
  };
  expect(await start({ ...way(), createId: drawId }, terms, isAgreed)).toBeUndefined();
  expect([sent.length, isAgreed.mock.calls.length]).toEqual([1, 1]);
});

it('starts nothing if another user signs in during the check of the terms', async () => {
  const isAgreed = async () => {
    resetSignedInStores();
    await sandbox.signIn('owner@mivelo.test');
    return true;
  };
  expect(await start(way(), terms, isAgreed)).toBeUndefined();
  expect([sent, PendingTransactions.all]).toEqual([[], []]);
});

it('ignores an earlier failure when the user presses again during a request for the state', async () => {
  troubles = [LOST];
  expect(await start(way(), terms)).toBe('waits');
  let answer: ((standing: TransactionState) => void) | undefined;
  const ask = vi.fn(async () => standings.shift());
  ask.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
  setTransactionHandlers({ share: async () => ({ ...way(), fetchState: ask }) });
  await PendingTransactions.resume();
  await vi.waitFor(() => expect(answer).toBeDefined());
  standings = [{ isDone: false, reason: 'the old card' }, { isDone: true }];
  const press = start(way(), terms);
  await vi.waitFor(() => expect(PendingTransactions.find('share')).toBeDefined());
  await new Promise((resolve) => inFullTime(resolve, 50));
  answer?.('waits');
  expect(await press).toEqual({ isDone: true });
  expect([ids(), told]).toEqual([2, [{ isDone: true }]]);
});

it("opens the bank's confirmation once per press, even for a transaction that had already arrived", async () => {
  standings = ['waits', 'waits', { isDone: true }];
  const asking = {
    ...way(),
    fetchState: async (_movement: unknown, isPressed: boolean) => (isPressed ? standings.shift() : 'waits'),
  };
  expect(await start(asking, terms)).toBe('waits');
  expect(await start(asking, terms)).toBe('waits');
  expect(await start(asking, terms)).toEqual({ isDone: true });
  expect(sent).toHaveLength(1);
});

it('follows a transaction from another device, and sends no other in the meantime', async () => {
  let standing: TransactionState;
  const drawId = vi.fn(() => crypto.randomUUID());
  const found = { ...way(), createId: drawId, fetchState: async () => standing };
  const { means: _, ...rest } = terms;
  const taken = PendingTransactions.adopt(found, rest);
  await vi.waitFor(() => expect(PendingTransactions.find('share', '12')).toBeDefined());
  const press = start(found, terms);
  await vi.waitFor(() => expect(drawId).toHaveBeenCalledTimes(2));
  standing = { isDone: true };
  expect(await Promise.all([taken, press])).toEqual([standing, standing]);
  expect([sent.length, told.length]).toEqual([0, 1]);
});

it('reports after a reload that a waiting transaction has succeeded', async () => {
  troubles = [LOST];
  expect(await start(way(), terms)).toBe('waits');
  resetSignedInStores();
  setTransactionHandlers({ share: async () => ({ ...way(), fetchState: async () => ({ isDone: true }) }) });
  await PendingTransactions.resume();
  await vi.waitFor(() => expect(told).toEqual([{ isDone: true }]));
  expect(sent).toHaveLength(1);
});

it('warns about pending transactions without a handler', async () => {
  troubles = [LOST];
  await start(way(), terms);
  const complain = vi.spyOn(console, 'warn').mockReturnValue();
  expect(await PendingTransactions.resume()).toBe(false);
  expect(complain.mock.lastCall?.join()).toContain('share');
});

it('starts a new transaction after a refusal', async () => {
  troubles = [REFUSED];
  expect(await start(way(), terms)).toEqual({ isDone: false, reason: REFUSED });
  expect(await start(way(), terms)).toEqual({ isDone: true });
  expect([told.length, ids()]).toEqual([2, 2]);
});

it('hides pending transactions from other users, and resumes them for their owner', async () => {
  standings = [];
  void start(way(), terms);
  await vi.waitFor(() => expect(PendingTransactions.find('share')).toBeDefined());
  resetSignedInStores();
  await sandbox.signIn('owner@mivelo.test');
  setTransactionHandlers({ share: async () => way() });
  await PendingTransactions.resume();
  expect(PendingTransactions.all).toEqual([]);
  await sandbox.signIn('member@mivelo.test');
  standings = [{ isDone: true }];
  await PendingTransactions.resume();
  await vi.waitFor(() => expect(told).toHaveLength(1));
  expect(sent).toHaveLength(1);
});
