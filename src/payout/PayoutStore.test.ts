import { beforeEach, expect, it } from 'vitest';
import { WalletStore } from '@/stores/money/WalletStore';
import { movementsOf } from '../../sandbox/money/ledger';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { PayoutStore } from './PayoutStore';

const sandbox = useSandbox();
const ORDER = '/mv-financial/financial/v2/payout';
const CHECK = '/mv-financial/financial/checkPayoutStatus/*';
const amount = { value: 5, currency: 'EUR' } as const;

const payouts = () => movementsOf('payout').filter((one) => one.accountId === 200_125);

beforeEach(async () => {
  sandbox.state.payoutCourse = { waits: 0 };
  await sandbox.signIn('small@mivelo.test');
});

it('withdraws once for one press, whatever becomes of the answers', async () => {
  sandbox.fault({ path: ORDER, lose: true });
  sandbox.fault({ path: ORDER, status: 429 });
  sandbox.fault({ path: CHECK, status: 503 });
  const [first, second] = await Promise.all([PayoutStore.withdraw(amount), PayoutStore.withdraw(amount)]);
  expect([first, second, PayoutStore.isBusy]).toEqual([true, undefined, false]);
  expect(payouts().map(({ status }) => status)).toEqual(['SETTLED']);
});

it('says that a payout failed only when the service does, and lets the same amount go again', async () => {
  sandbox.state.payoutCourse = { waits: 0, fails: true };
  expect(await PayoutStore.withdraw(amount)).toBe(false);
  sandbox.state.payoutCourse = { waits: 0 };
  expect(await PayoutStore.withdraw(amount)).toBe(true);
  expect(payouts().map(({ status }) => status)).toEqual(['FAILED', 'SETTLED']);
  WalletStore.reset();
  await expect(PayoutStore.withdraw({ ...amount, value: 500 })).rejects.toMatchObject({ status: 400 });
  expect(PayoutStore.isBusy).toBe(false);
  // What was shown may be why too much was asked for.
  await expect.poll(() => WalletStore.availableBalance?.value).toBe(2);
});

it('says nothing of it to whoever signs in meanwhile', async () => {
  const withdrawn = PayoutStore.withdraw(amount);
  await expect.poll(() => payouts().length).toBe(1);
  await sandbox.signIn('owner@mivelo.test');
  expect(await withdrawn).toBeUndefined();
});
