import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { grantFeature } from '../../sandbox/testing/grantFeature';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { openAt } from './testing/openAt';

const sandbox = useSandbox();
const CATALOG = '/mv-billing/billing/store/getStoreCatalog';
const SHOPPER = 200_161;

beforeEach(async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  await sandbox.signIn('shopper@mivelo.test');
});

const setVariant = (variant: string) => {
  sandbox.state.variants[SHOPPER] = { MV_STORE: variant };
};
const findCards = async () => {
  await screen.findAllByText(/^From|Active/);
  return screen.getAllByRole('button').filter((one) => one.classList.contains('StoreItemCard'));
};
const waitForHome = () => waitFor(() => expect(window.location.pathname).toBe('/'));

it.each([
  ['B', 'test_catalog', 2],
  ['C', 'test_support_catalog', 3],
])('shows users of variant "%s" the catalogue "%s"', async (variant, name, count) => {
  setVariant(variant);
  await openAt('/store');
  expect(await findCards()).toHaveLength(count);
  expect(sandbox.requests(CATALOG)).toMatchObject([{ query: { name } }]);
});

it.each([
  ['/store', 'A'],
  ['/store/NO_FEE', 'A'],
  ['/store/NO_FEE/payment/MONTHLY', 'A'],
  ['/store/UNHEARD_OF', 'B'],
  ['/store/NO_FEE/payment/TWO_MONTH', 'B'],
])('redirects from "%s" to the home page for variant "%s"', async (path, variant) => {
  setVariant(variant);
  await openAt(path);
  await waitForHome();
});

it('shows an error above the purchases if the order belongs to another user', async () => {
  await openAt('/store/someone-elses/status');
  await screen.findByText('No purchased service');
  screen.getByText(/Oops/);
});

it.each([
  ['experiment', '/mv-ab-test/ab/user-experiments*', 2],
  ['catalogue', CATALOG, 1],
])('shows an error if the %s fails to load', async (_description, path, times) => {
  sandbox.fault({ path, status: 500, times });
  await openAt('/store');
  const retryButton = await screen.findByRole('button', { name: 'Try again' });
  expect(window.location.pathname).toBe('/store');
  // Clicks as soon as the button appears: it must react at once.
  await act(async () => void fireEvent.click(retryButton));
  expect(await findCards()).toHaveLength(2);
});

it('shows active features even if they have no plans, and hides others without texts or plans', async () => {
  grantFeature(SHOPPER, 'NO_FEE');
  const items = sandbox.state.storeCatalogs.test_catalog?.items;
  Object.assign(items?.[1] ?? {}, { plans: [] });
  items?.push(
    { tag: 'GOLD' as 'NO_FEE', plans: items[0]?.plans ?? [] },
    { tag: 'DEDICATED_SUPPORT', plans: [] },
  );
  await openAt('/store');
  const [payoutCard, activeCard, ...others] = await findCards();
  expect(others).toEqual([]);
  expect(payoutCard?.textContent).toContain('From €\u00a00.00');
  expect(activeCard?.textContent).toMatch(/Active ServiceExpiry date \d\d\/\d\d\/\d{4}$/);
  expect(activeCard).toHaveProperty('disabled', true);
});

it('sorts the plans by length and opens the payment of the plan selected last', async () => {
  const host = await openAt('/store/AUTO_PAYOUT_FEATURE');
  const buy = await screen.findByRole('button', { name: 'Buy Now' });
  const planButtons = screen.getAllByRole('button').filter((one) => one.hasAttribute('aria-pressed'));
  expect(planButtons.map(({ textContent }) => textContent)).toEqual([
    'For 1 month€\u00a00.99€\u00a00.00',
    'For 1 year€\u00a08.99',
    'forever€\u00a024.99',
  ]);
  expect(buy).toHaveProperty('disabled', true);
  for (const plan of planButtons) fireEvent.click(plan);
  fireEvent.click(buy);
  await waitFor(() =>
    expect(host.navigateToUrl).toHaveBeenCalledWith('/store/AUTO_PAYOUT_FEATURE/payment/FOREVER'),
  );
  expect(sandbox.requests('/mv-ums/ums/updateFunnel')).toMatchObject([
    { body: { column: 'buyNowAutomaticBankTransfer' } },
  ]);
});

it('lists past purchases for users without a store, including those without an end date or a valid price', async () => {
  setVariant('A');
  Object.assign(grantFeature(SHOPPER, 'NO_FEE'), { period: 'FOREVER' });
  Object.assign(grantFeature(SHOPPER, 'DEDICATED_SUPPORT'), { currency: 'DOUBLOONS' });
  await openAt('/store/purchases');
  await screen.findByText(/No More/);
  const rows = screen.getAllByRole('listitem').map(({ textContent }) => textContent);
  expect(rows).toEqual([
    expect.stringMatching(/^Custom Support Expiry date \d\d\/\d{4}on the \d\d\/\d\d\/\d{4}$/),
    expect.stringMatching(/^No More Commissions €\s2.99Expiry date -on the /),
  ]);
});
