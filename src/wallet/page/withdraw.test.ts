import { beforeEach, expect, it } from 'vitest';
import type { Currency } from '@/lib/Money';
import { ModalStore } from '@/stores/ModalStore';
import { PayoutAccountStore } from '@/stores/money/PayoutAccountStore';
import { feeOf, minPayout } from '@/stores/money/payoutLimits';
import { WalletStore } from '@/stores/money/WalletStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { obstacleToWithdrawal, withdraw } from './withdraw';

const sandbox = useSandbox();

const euros = (value: number) => ({ value, currency: 'EUR' as Currency });
const feeRule = (fee: number) => ({ feeAmount: euros(fee), feeThreshold: euros(10), feeEnabled: true });

function setBalance(value: number, fee = 1) {
  WalletStore.set('balance', { available: euros(value), total: euros(value) });
  PayoutAccountStore.set('feeDetails', feeRule(fee));
}

beforeEach(() => {
  ModalStore.reset();
  UserStore.set('configurations', { 'frontEnd.closed.countries': '["MX"]' });
});

it.each([
  [1.99, 1, false],
  [2, 1, true],
  [1.13, 0.14, false],
  // In floating-point arithmetic, the sum would be slightly more than 1.14.
  [1.14, 0.14, true],
])('with %d in the wallet and a fee of %d, a withdrawal is possible: %s', (value, fee, isPossible) => {
  setBalance(value, fee);
  expect(obstacleToWithdrawal() === undefined).toBe(isPossible);
});

it('charges the fee up to the threshold, and requires an amount above the fee', () => {
  expect([feeOf(1000, feeRule(1.5)), feeOf(1001, feeRule(1.5)), minPayout(feeRule(1.5))]).toEqual([
    150, 0, 250,
  ]);
  expect([feeOf(1000, undefined), minPayout(undefined)]).toEqual([0, 100]);
});

it('opens the withdrawal, or the request to support in Latin America', async () => {
  await sandbox.signIn('latam@mivelo.test');
  await UserStore.getUserInfo();
  setBalance(24.99);
  withdraw();
  expect(ModalStore.standard.title).toBe('Latam.MinAmountModal.title');
  setBalance(25);
  withdraw();
  UserStore.updateOnBoarding('latam_payout');
  withdraw();
  expect(ModalStore.standard.title).toBe('Latam.ProcessingRequestModal.title');

  await sandbox.signIn('owner@mivelo.test');
  await UserStore.getUserInfo();
  withdraw();
  expect(NavigationStore.history).toEqual(['/withdraw/latam', '/withdraw']);
});
