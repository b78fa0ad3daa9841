import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { MVCacheConfig } from '@/kit/cache/MVCacheConfig';
import { useUserStoreFeatures } from '@/kit/data/useUserStoreFeatures';
import { setTransactionHandlers } from '@/services/pendingTransactions/transactionHandlers';
import type { PaymentCourse } from '../../../sandbox/outside/testCards';
import type { StoreOrder } from '../../../sandbox/seeds/store';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { openAt } from '../testing/openAt';
import { orderTransaction } from './orderTransaction';

const sandbox = useSandbox();
const STATUS = '/mv-billing/billing/store/checkOrderStatus';

beforeEach(async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  await sandbox.signIn('shopper@mivelo.test');
});

function addOrder(course: PaymentCourse, overrides: Partial<StoreOrder> = {}) {
  const [templateOrder] = sandbox.state.storeOrders;
  sandbox.state.storeOrders.push({
    ...(templateOrder as StoreOrder),
    id: 'own-order',
    accountId: 200_161,
    course,
    ...overrides,
  });
}

function Features() {
  const { data } = useUserStoreFeatures({ suspense: false });
  return <p>Has {data?.map(({ tag }) => tag).join() || 'nothing'}</p>;
}

it('shows the purchase, updates the features of the whole app and stops polling', async () => {
  const cache = new Map();
  render(
    <MVCacheConfig provider={() => cache}>
      <Features />
    </MVCacheConfig>,
  );
  await waitFor(() => expect(sandbox.requests('/mv-billing/billing/store/getUserFeatures')).toHaveLength(1));
  addOrder({});
  const host = await openAt('/store/own-order/status');
  await screen.findByText('Payment Done');
  await screen.findByText('Purchase confirmed!', undefined, { timeout: 3000 });
  screen.getByText('Has NO_FEE');
  screen.getByText('€ 2.99');
  expect(sandbox.requests(STATUS)).toHaveLength(1);
  fireEvent.click(screen.getByRole('button', { name: 'Start sharing' }));
  await waitFor(() => expect(host.navigateToUrl).toHaveBeenCalledWith('/?revalidate=true'));
});

it.each<[string, PaymentCourse, string[], string]>([
  ['a declined card', { refusal: 'card_declined' }, [], 'Error ST1030'],
  ['a bank that requires confirmation', { asksBank: true }, [], 'Error ST1'],
  ['an unknown error code', {}, ['SOLAR_FLARE'], 'Oops something went wrong, please try later'],
])('shows why the payment failed: %s', async (_description, course, errorsCode, message) => {
  addOrder(course, errorsCode.length ? { status: 'FAILED', errorsCode } : {});
  await openAt('/store/own-order/status');
  await screen.findByText('Payment Failed');
  expect(document.querySelector('.PaymentProcessView--body')?.textContent).toContain(message);
  expect(document.body.textContent).not.toMatch(/SOLAR|solar|error}/);
});

it('continues polling after a failed request', async () => {
  addOrder({});
  sandbox.fault({ path: STATUS, status: 500, times: 1 });
  await openAt('/store/own-order/status');
  screen.getByText('Payment processing...');
  await act(() => waitFor(() => screen.getByText('Payment Done'), { timeout: 4000 }));
});

it('polls the status every two seconds', async () => {
  addOrder({ waits: 3 });
  await openAt('/store/own-order/status');
  await act(() => waitFor(() => screen.getByText('Payment Done'), { timeout: 6000 }));
  expect(sandbox.requests(STATUS)).toHaveLength(3);
}, 10_000);

it('shows an order as pending after the user has left its page, and reports its failure once', async () => {
  const announce = vi.fn();
  const paymentPage = await openAt('/store/NO_FEE/payment/MONTHLY');
  setTransactionHandlers({ order: async () => orderTransaction(announce) });
  sandbox.state.nextPayment = { waits: 5, refusal: 'card_declined' };
  const confirm = await screen.findByRole('button', { name: 'Confirm' });
  await waitFor(() => expect(confirm).toHaveProperty('disabled', false));
  fireEvent.click(confirm);
  await screen.findByText('Payment processing...');
  const orderPath = window.location.pathname;
  await act(paymentPage.close);

  const purchasesPage = await openAt('/store/purchases');
  expect((await screen.findByRole('link', { name: /No More/ })).getAttribute('href')).toBe(orderPath);
  await act(purchasesPage.close);

  await openAt('/store');
  await screen.findByText('Payment processing...');
  await waitFor(() => expect(announce).toHaveBeenCalledOnce(), { timeout: 12_000 });
  const [{ variant, message }] = announce.mock.lastCall ?? [];
  expect(variant).toBe('error');
  render(message);
  screen.getByText(/^The payment of No More Commissions failed Error ST1030/);
  await waitFor(() => expect(screen.queryByText('Payment processing...')).toBeNull());
}, 20_000);

it('shows a paid order even if the response contains nothing but the status', async () => {
  addOrder({});
  const originalFetch = fetch;
  vi.spyOn(globalThis, 'fetch').mockImplementation((input, init) =>
    String(input).includes(STATUS)
      ? Promise.resolve(Response.json({ status: 'SUCCESS' }))
      : originalFetch(input, init),
  );
  await openAt('/store/own-order/status');
  await screen.findByText('Purchase confirmed!', undefined, { timeout: 3000 });
  screen.getByText('Your purchase');
});
