import { fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { MVCacheConfig } from '@/kit/cache/MVCacheConfig';
import { setTransactionHandlers } from '@/services/pendingTransactions/transactionHandlers';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { FeedbackProvider } from '@/ui/messages/FeedbackProvider';
import { movementsOf } from '../../../sandbox/money/ledger';
import { payOut } from '../../../sandbox/money/payouts';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import PayoutPage from './PayoutPage';

const sandbox = useSandbox();
const OWNER = 200_125;
const payouts = () => movementsOf('payout').filter(({ accountId }) => accountId === OWNER);

beforeEach(async () => {
  setTransactionHandlers({});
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

/** Closes the dialog while the app still looks up what holds by then. */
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

it('withdraws for whoever has confirmed and left', async () => {
  const { unmount } = await confirmAndClose();
  unmount();
  await waitFor(() => expect(payouts()).toHaveLength(1));
});

it('says why nothing was withdrawn to whoever has closed the dialog, too', async () => {
  await confirmAndClose(() => {
    const owner = sandbox.state.accounts.find(({ id }) => id === OWNER);
    if (owner) payOut(owner, { value: 2, currency: 'EUR' }, 'on another device');
  });
  await screen.findByText(/has changed meanwhile, so nothing was withdrawn/);
  await screen.findByLabelText('Sum withdrawn');
  expect(payouts()).toHaveLength(1);
});

it('withdraws what was agreed on while nobody can say whether that still holds', async () => {
  open();
  fireEvent.click(await screen.findByRole('button', { name: 'Withdraw' }));
  const confirm = await screen.findByRole('button', { name: /^confirm$/i });
  sandbox.fault({ path: '/mv-financial/financial/wallet/getWalletBalance', status: 503, times: 9 });
  fireEvent.click(confirm);
  await waitFor(() => expect(payouts()).toHaveLength(1));
});

it('leads whoever wants more than there is to the sum, and says what is possible', async () => {
  open();
  const field = await screen.findByLabelText('Sum withdrawn');
  fireEvent.change(field, { target: { value: '900' } });
  fireEvent.click(screen.getByRole('button', { name: 'Withdraw' }));
  await waitFor(() => expect(document.activeElement).toBe(field));
  expect(field.getAttribute('aria-invalid')).toBe('true');
  const reason = document.getElementById(field.getAttribute('aria-describedby') ?? '');
  expect(reason?.textContent).toMatch(/between €\s2\.00 and €\s/);
});
