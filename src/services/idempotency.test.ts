import { expect, it, vi } from 'vitest';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { umsClient } from './clients';
import { withIdempotencyId } from './idempotency';

const sandbox = useSandbox();
const PATH = '/mv-ums/ums/updateFunnel';
const payout = { purpose: 'payout', payload: { value: 20, currency: 'EUR' } };

const sentIds: string[] = [];
async function send(idempotencyId: string) {
  sentIds.push(idempotencyId);
  return umsClient.post('/updateFunnel', { column: idempotencyId });
}

/** Sends twice, the first time with the given fault. Returns both ids. */
async function sendTwice(fault?: Parameters<typeof sandbox.fault>[0], nextChange = payout) {
  sentIds.length = 0;
  await sandbox.signIn('owner@mivelo.test');
  if (fault) sandbox.fault(fault);
  await withIdempotencyId(payout, send);
  await withIdempotencyId(nextChange, send);
  return sentIds;
}

it.each([
  ['a lost response', true, { path: PATH, drop: true }],
  ['a server error', true, { path: PATH, status: 502 }],
  ['too many requests', true, { path: PATH, status: 429 }],
  ['a refusal', false, { path: PATH, status: 400, body: { message: 'NO' } }],
  ['a success', false, undefined],
])('is reused after %s: %j', async (_outcome, stays, fault) => {
  const [first, second] = await sendTwice(fault);
  expect(first === second).toBe(stays);
});

it('is sent again without a response if `isRepeated` is set', async () => {
  await sandbox.signIn('owner@mivelo.test');
  const ticket = { ...payout, isRepeated: true };
  sandbox.fault({ path: PATH, lose: true });
  expect(await withIdempotencyId(ticket, send)).not.toBeInstanceOf(Error);
  sandbox.fault({ path: PATH, status: 400, body: { message: 'NO' } });
  expect(await withIdempotencyId(ticket, send)).toMatchObject({ status: 400 });
  const columns = sandbox.requests(PATH).map(({ body }) => (body as { column: string }).column);
  expect([columns.length, new Set(columns).size]).toEqual([3, 2]);
});

it('depends on the user and the request, and expires after a day', async () => {
  const lostResponse = { path: PATH, drop: true };
  const [first, other] = await sendTwice(lostResponse, {
    ...payout,
    payload: { value: 21, currency: 'EUR' },
  });
  expect(other).not.toBe(first);
  await sandbox.signIn('member@mivelo.test');
  await withIdempotencyId(payout, send);
  await sandbox.signIn('owner@mivelo.test');
  sandbox.fault(lostResponse);
  await withIdempotencyId(payout, send);
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 25 * 60 * 60 * 1000 });
  await withIdempotencyId(payout, send);
  expect(sentIds.slice(2).map((id) => id === first)).toEqual([false, true, false]);
});

it('is the same in two tabs that start at the same time, and after a reload', async () => {
  const token = await sandbox.signIn('owner@mivelo.test');
  const openTab = async () => {
    vi.resetModules();
    const [clients, idempotency, { session }] = await Promise.all([
      import('./clients'),
      import('./idempotency'),
      import('./session'),
    ]);
    session.setToken(token);
    return () =>
      idempotency.withIdempotencyId(
        { ...payout, createId: () => `crete-payout-${crypto.randomUUID()}` },
        (column) => clients.umsClient.post('/updateFunnel', { column }),
      );
  };
  const tabs = [await openTab(), await openTab()];
  sandbox.fault({ path: PATH, drop: true, times: 2 });
  await Promise.all(tabs.map((attempt) => attempt()));
  const attemptAfterReload = await openTab();
  await attemptAfterReload();
  const ids = sandbox.requests(PATH).map(({ body }) => Object(body).column);
  expect(ids).toEqual(Array(3).fill(expect.stringMatching(/^crete-payout-/)));
  expect(new Set(ids).size).toBe(1);
});
