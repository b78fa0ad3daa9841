import { expect, it } from 'vitest';
import { fetchFinancial } from '@/services/fetchers';
import { transactionsOf } from '../../../sandbox/money/ledger';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PayoutAccountStore } from './PayoutAccountStore';
import { WalletStore } from './WalletStore';

const sandbox = useSandbox();
const START = '/mv-financial/financial/latam/startPayout';

const ownerPayoutAccount = () =>
  sandbox.state.payoutAccounts[200_101] as (typeof sandbox.state.payoutAccounts)[number];

it('loads the bank account, and keeps it if a reload fails', async () => {
  await sandbox.signIn('owner@mivelo.test');
  expect(PayoutAccountStore.isIbanVerified).toBeUndefined();
  await PayoutAccountStore.get();
  expect(PayoutAccountStore).toMatchObject({
    status: 'SUCCESS',
    isIbanVerified: true,
    mustMigrate: false,
    data: { last4: '0101' },
    financialStatus: { status: 'verified' },
  });

  sandbox.fault({ path: '/mv-financial/financial/getBankAccount', status: 500 });
  expect(await PayoutAccountStore.get()).toBe(false);
  expect([PayoutAccountStore.status, PayoutAccountStore.isIbanVerified]).toEqual(['ERROR', true]);

  ownerPayoutAccount().bank = null;
  await PayoutAccountStore.get();
  expect([PayoutAccountStore.status, PayoutAccountStore.isIbanVerified]).toEqual(['SUCCESS', false]);
});

it('reports rejected documents only if there is money to pay out', async () => {
  await sandbox.signIn('owner@mivelo.test');
  const document = ownerPayoutAccount().requirements.IDENTITY_DOCUMENT;
  document.status = 'UNVERIFIED';
  document.errors = [{ field: 'IDENTITY_DOCUMENT', code: 'verification_document_expired' }];
  await PayoutAccountStore.get();
  expect(PayoutAccountStore.refusals).toEqual(['The document has expired']);
  expect(PayoutAccountStore.isDocumentRejected).toBe(false);
  await WalletStore.getBalance();
  expect(PayoutAccountStore.isDocumentRejected).toBe(true);
});

it('requests the payout for a closed market once, even if the browser repeats the request', async () => {
  await sandbox.signIn('transfer@mivelo.test');
  sandbox.fault({ path: START, twice: true });
  expect(await PayoutAccountStore.requestCountryClosedWithdraw()).toBe(true);
  sandbox.fault({ path: START, status: 500 });
  sandbox.fault({ path: '/mv-financial/financial/wallet/getWalletBalance', status: 500 });
  expect(await PayoutAccountStore.requestCountryClosedWithdraw()).toBe(false);
});

it('requests the payout for a closed market only when no money is blocked, and again if the payout failed', async () => {
  await sandbox.signIn('closed@mivelo.test');
  const canAsk = async () => (await fetchFinancial<{ canAskPayout: boolean }>('/latam/info')).canAskPayout;
  expect([await canAsk(), await PayoutAccountStore.requestCountryClosedWithdraw()]).toEqual([false, false]);
  for (const charge of transactionsOf('charge')) charge.at = new Date(0).toISOString();
  expect(await canAsk()).toBe(true);
  sandbox.state.payoutCourse = { waits: 0, fails: true };
  expect(await PayoutAccountStore.requestCountryClosedWithdraw()).toBe(true);
  expect(await canAsk()).toBe(false);

  const payoutStatuses = async () => (await WalletStore.findPayouts())?.map(({ status }) => status);
  expect([await payoutStatuses(), await canAsk()]).toEqual([['FAILED'], true]);
  sandbox.state.payoutCourse = { waits: 0 };
  expect(await PayoutAccountStore.requestCountryClosedWithdraw()).toBe(true);
  expect([(await payoutStatuses())?.sort(), await canAsk()]).toEqual([['FAILED', 'SETTLED'], false]);
});
