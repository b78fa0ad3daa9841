import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { banksOf } from '../../../../../sandbox/seeds/banks';
import type { ImportResult } from '../../../../../sandbox/seeds/proofs';
import { useSandbox } from '../../../../../sandbox/testing/useSandbox';
import { type BankState, connectBank } from './connectBank';

const sandbox = useSandbox();
const BANK = '/mv-financial/financial/nordigen';
const [{ id: institutionId } = { id: '' }] = banksOf('IT');

let control: AbortController;
let channel: BroadcastChannel;
beforeEach(async () => {
  control = new AbortController();
  channel = new BroadcastChannel('nordigen_channel');
  await sandbox.signIn('prover@mivelo.test');
});
afterEach(() => {
  control.abort();
  channel.close();
});

async function goToBank() {
  const states: BankState[] = [];
  let isClosed = false;
  const page = {
    navigate: vi.fn((_url: string) => true),
    close: () => {
      isClosed = true;
    },
    isClosed: () => isClosed,
  };
  void connectBank({ institutionId, page, show: (state) => states.push(state), signal: control.signal });
  await vi.waitFor(() => expect(page.navigate).toHaveBeenCalled());
  const answer = (ref: string, error = '') =>
    channel.postMessage(JSON.stringify({ ref, error, details: '' }));
  return {
    states,
    page,
    answer,
    agree(course: ImportResult) {
      const [connection] = sandbox.state.bankConnections;
      if (!connection) throw new Error('Nobody is on the way to a bank');
      connection.importResult = course;
      answer(connection.ref);
      page.close();
      return connection.ref;
    },
    ends: (state: BankState) => vi.waitFor(() => expect(states.at(-1)).toEqual(state), { timeout: 8000 }),
  };
}

it('ignores a forged redirect and keeps waiting for the one from the bank', async () => {
  const { states, answer, ends, agree } = await goToBank();
  answer('../../createAdminAccount');
  await vi.waitFor(() => expect(states).toEqual(['bank', 'import', 'bank'].map((phase) => ({ phase }))));
  sandbox.fault({ path: `${BANK}/checkImportTransactions/*`, status: 500 });
  const ref = agree('SUCCESS');
  await ends({ phase: 'imported', ref });
  expect(sandbox.requests('/mv-financial/financial/createAdminAccount')).toEqual([]);
});

it('continues when the response to the start of the import is lost', async () => {
  const { ends, agree } = await goToBank();
  sandbox.fault({ path: `${BANK}/startImportTransactions/*`, lose: true });
  const ref = agree('SUCCESS');
  await ends({ phase: 'imported', ref });
});

it.each([
  ['FAILED', 'IMPORT_TRANSACTIONS'],
  ['NO_TRANSACTIONS', 'NO_TRANSACTIONS'],
] as const)('reports an import that ends as %s', async (course, failure) => {
  const { ends, agree } = await goToBank();
  agree(course);
  await ends({ phase: 'idle', failure });
});

it("ends when the bank's window is closed, so that the user can retry", async () => {
  const { page, ends } = await goToBank();
  page.close();
  await ends({ phase: 'idle' });
});
