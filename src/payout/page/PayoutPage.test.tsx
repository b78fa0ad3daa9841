import { fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { MVCacheConfig } from '@/kit/cache/MVCacheConfig';
import { createMouseEvent } from '@/kit/overlays/testing/press';
import { resetSignedInStores } from '@/lib/BaseStore';
import { PendingTransactions } from '@/services/pendingTransactions/PendingTransactions';
import { setTransactionHandlers } from '@/services/pendingTransactions/transactionHandlers';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { FeedbackProvider } from '@/ui/messages/FeedbackProvider';
import { transactionsOf } from '../../../sandbox/money/ledger';
import { payOut } from '../../../sandbox/money/payouts';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import PayoutPage from './PayoutPage';

const sandbox = useSandbox();
const OWNER = 200_125;
const payouts = () => transactionsOf('payout').filter(({ accountId }) => accountId === OWNER);

/** Waits until the app knows that it has been sent, as it would tell the next test's page otherwise. */
async function expectOnePayout() {
  await waitFor(() => expect(PendingTransactions.find('payout')?.stage).toBe('underway'));
  expect(payouts()).toHaveLength(1);
}

beforeEach(async () => {
  setTransactionHandlers({});
  resetSignedInStores();
  await LanguageStore.init('en');
  await sandbox.signIn('small@mivelo.test');
});

const open = () =>
  renderInRouter(
    '/payout',
    <MVCacheConfig>
      <FeedbackProvider>
        <PayoutPage />
      </FeedbackProvider>
    </MVCacheConfig>,
  );

/** Confirms a payout, and closes the dialog while the app is still checking the terms. */
async function confirmAndClose(inTheLastMoment = () => {}) {
  const page = open();
  fireEvent.click(await screen.findByRole('button', { name: 'Withdraw' }));
  const confirm = await screen.findByRole('button', { name: /^confirm$/i });
  inTheLastMoment();
  sandbox.fault({ path: '/mv-financial/financial/wallet/getWalletBalance', delay: 300 });
  fireEvent.click(confirm);
  fireEvent.keyDown(confirm, { key: 'Escape' });
  await screen.findByText(/requesting your withdrawal/);
  expect(screen.queryByLabelText('Sum withdrawn')).toBeNull();
  return page;
}

it('withdraws after the user has confirmed and left the page', async () => {
  const { unmount } = await confirmAndClose();
  unmount();
  await expectOnePayout();
});

it('explains why nothing was withdrawn, even if the dialog is closed', async () => {
  await confirmAndClose(() => {
    const owner = sandbox.state.accounts.find(({ id }) => id === OWNER);
    if (owner) payOut(owner, { value: 2, currency: 'EUR' }, 'on another device');
  });
  await screen.findByText(/has changed meanwhile, so nothing was withdrawn/);
  await screen.findByLabelText('Sum withdrawn');
  expect(payouts()).toHaveLength(1);
});

it('ignores the second click of a double click if the bank account has changed', async () => {
  open();
  fireEvent.click(await screen.findByRole('button', { name: 'Withdraw' }));
  const confirm = await screen.findByRole('button', { name: /^confirm$/i });
  const bankAccount = { bankName: 'Another bank', last4: '9999' };
  sandbox.fault({ path: '/mv-financial/financial/v2/getBankAccount', body: bankAccount, times: 9 });
  for (const type of ['pointerdown', 'click']) fireEvent(confirm, createMouseEvent(type, 100, 1));
  await screen.findByText(/has changed meanwhile, so nothing was withdrawn/);
  const secondClick = createMouseEvent('pointerdown', 100, 1);
  fireEvent(confirm, secondClick);
  expect(secondClick.defaultPrevented).toBe(true);
});

it('withdraws on the confirmed terms if the current ones can’t be loaded', async () => {
  open();
  fireEvent.click(await screen.findByRole('button', { name: 'Withdraw' }));
  const confirm = await screen.findByRole('button', { name: /^confirm$/i });
  sandbox.fault({ path: '/mv-financial/financial/wallet/getWalletBalance', status: 503, times: 9 });
  fireEvent.click(confirm);
  await expectOnePayout();
});

it('focuses the amount and shows the possible range if the amount is too high', async () => {
  open();
  const field = await screen.findByLabelText('Sum withdrawn');
  fireEvent.change(field, { target: { value: '900' } });
  fireEvent.click(screen.getByRole('button', { name: 'Withdraw' }));
  await waitFor(() => expect(document.activeElement).toBe(field));
  expect(field.getAttribute('aria-invalid')).toBe('true');
  const reason = document.getElementById(field.getAttribute('aria-describedby') ?? '');
  expect(reason?.textContent).toMatch(/between €\s2\.00 and €\s/);
});
