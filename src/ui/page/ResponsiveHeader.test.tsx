import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { BrowserRouter, Link, useLocation } from 'react-router';
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { setPageRows } from '@/stores/pages';
import { setScreenWidth } from '../../../sandbox/testing/setScreenWidth';
import { PageHeader } from './PageHeader';
import { ResponsiveHeader } from './ResponsiveHeader';

beforeAll(async () => {
  setPageRows([
    { path: '/account/wallet', title: 'NewHeader.account.wallet' },
    { path: ['/sharings/:route', '/store'], title: 'own' },
  ]);
  await LanguageStore.init('en');
});
beforeEach(() => setScreenWidth(400));
afterEach(() => {
  setScreenWidth(1024);
});

const Address = () => <output>{useLocation().pathname}</output>;

function open(address: string, screenBelow = <ResponsiveHeader />) {
  window.history.replaceState(null, '', address);
  return render(
    <BrowserRouter>
      {screenBelow}
      <Address />
    </BrowserRouter>,
  );
}

it.each([
  ['/account/wallet', 'Wallet'],
  ['/sharings/joined', 'Groups'],
  ['/store', undefined],
])('calls %s %s', (address, title) => {
  open(address);
  expect(screen.queryByRole('heading')?.textContent).toBe(title);
});

it("keeps the address's title where a page has one of its own on wide screens only", () => {
  open('/account/wallet', <ResponsiveHeader title={undefined} />);
  expect(screen.getByRole('heading').textContent).toBe('Wallet');
});

it('goes home from a page that the app was opened on, else to the page before', async () => {
  open(
    '/account/wallet',
    <>
      <ResponsiveHeader />
      <Link to="/account">Account</Link>
    </>,
  );
  const back = () => fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  const shown = () => screen.getByRole('status').textContent;
  back();
  await waitFor(() => expect(shown()).toBe('/'));
  fireEvent.click(screen.getByRole('link'));
  await waitFor(() => expect(shown()).toBe('/account'));
  back();
  await waitFor(() => expect(shown()).toBe('/'));
});

it("takes a page's own way back", () => {
  const onBack = vi.fn();
  open('/account/wallet', <PageHeader title="Step 2" onBack={onBack} />);
  fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  expect(onBack).toHaveBeenCalledOnce();
  expect(screen.getByRole('status').textContent).toBe('/account/wallet');
});
