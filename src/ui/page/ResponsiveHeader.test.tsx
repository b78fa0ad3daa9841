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

const CurrentPath = () => <output>{useLocation().pathname}</output>;

function open(path: string, content = <ResponsiveHeader />) {
  window.history.replaceState(null, '', path);
  return render(
    <BrowserRouter>
      {content}
      <CurrentPath />
    </BrowserRouter>,
  );
}

it.each([
  ['/account/wallet', 'Wallet'],
  ['/sharings/joined', 'Groups'],
  ['/store', undefined],
])('shows %s with the title %s', (path, title) => {
  open(path);
  expect(screen.queryByRole('heading')?.textContent).toBe(title);
});

it("falls back to the route's title", () => {
  open('/account/wallet', <ResponsiveHeader title={undefined} />);
  expect(screen.getByRole('heading').textContent).toBe('Wallet');
});

it('goes back to the previous page, or to the home page if there is none', async () => {
  open(
    '/account/wallet',
    <>
      <ResponsiveHeader />
      <Link to="/account">Account</Link>
    </>,
  );
  const back = () => fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  const currentPath = () => screen.getByRole('status').textContent;
  back();
  await waitFor(() => expect(currentPath()).toBe('/'));
  fireEvent.click(screen.getByRole('link'));
  await waitFor(() => expect(currentPath()).toBe('/account'));
  back();
  await waitFor(() => expect(currentPath()).toBe('/'));
});

it('uses a custom back handler', () => {
  const onBack = vi.fn();
  open('/account/wallet', <PageHeader title="Step 2" onBack={onBack} />);
  fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  expect(onBack).toHaveBeenCalledOnce();
  expect(screen.getByRole('status').textContent).toBe('/account/wallet');
});
