import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { MemoryRouter } from 'react-router';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { MVCacheConfig } from '@/kit/cache/MVCacheConfig';
import { setScreenWidth } from '../../../../sandbox/testing/setScreenWidth';
import { useSandbox } from '../../../../sandbox/testing/useSandbox';
import { Navbar } from './Navbar';

const sandbox = useSandbox();
const navigateToUrl = vi.fn();

beforeEach(async () => {
  navigateToUrl.mockReset();
  vi.spyOn(console, 'error').mockReturnValue();
  setScreenWidth(390);
  await sandbox.signIn('owner@mivelo.test');
});
afterEach(() => {
  setScreenWidth(1024);
});

const renderNavbar = (path = '/home') => {
  const cache = new Map();
  return act(async () =>
    render(
      <MVCacheConfig provider={() => cache}>
        <MemoryRouter initialEntries={[path]}>
          <Navbar navigateToUrl={navigateToUrl} />
        </MemoryRouter>
      </MVCacheConfig>,
    ),
  );
};

const openMenu = async () => {
  fireEvent.click(screen.getByRole('button', { name: 'Menu' }));
  await screen.findByRole('dialog', { name: 'Menu' });
};
const entryTexts = () =>
  [...screen.getByRole('dialog').querySelectorAll('button')].map((one) => one.textContent);
const whenClosed = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

it.each([
  ['/', 'Network'],
  ['/home/full', 'Network'],
  ['/sharings/joined', 'Groups'],
  ['/social/contacts', 'Contacts'],
  ['/homes', undefined],
  ['/account/wallet', undefined],
])('marks the active section on %s: %s', async (path, section) => {
  await renderNavbar(path);
  expect(screen.queryByRole('button', { current: 'page' })?.textContent).toBe(section);
});

it.each([
  ['A', '0', ['Profile', 'Trust', 'Wallet', 'Support', 'Settings', 'Logout']],
  ['B', '1', ['Store', 'Profile', 'Trust', 'Wallet', 'Invite Friends', 'Support', 'Settings', 'Logout']],
  ['A', 'no JSON', ['Profile', 'Trust', 'Wallet', 'Support', 'Settings', 'Logout']],
])(
  'adapts the menu to the experiment (%s) and the referral programme (%s)',
  async (variant, referral, expected) => {
    sandbox.state.experiments.MV_STORE = variant;
    sandbox.state.configurations['frontEnd.referral.enabled'] = referral;
    await renderNavbar();
    await openMenu();
    await waitFor(() => expect(entryTexts()).toEqual(expected));
  },
);

it('applies a changed experiment when the menu opens', async () => {
  await renderNavbar();
  sandbox.state.experiments.MV_STORE = 'B';
  await openMenu();
  await waitFor(() => expect(entryTexts()).toContain('Store'));
});

it('opens the store even if the funnel request fails', async () => {
  sandbox.state.experiments.MV_STORE = 'B';
  sandbox.fault({ path: '/mv-ums/ums/updateFunnel', status: 503 });
  await renderNavbar();
  await openMenu();
  fireEvent.click(await screen.findByRole('button', { name: 'Store' }));
  await whenClosed();
  await waitFor(() => expect(navigateToUrl).toHaveBeenCalledExactlyOnceWith('/store'));
  expect(sandbox.requests('/mv-ums/ums/updateFunnel')).toMatchObject([
    { body: { column: 'clickStoreMenu' } },
  ]);
});

it("closes only the menu on the phone's back gesture", async () => {
  const onPopState = vi.fn();
  await renderNavbar();
  await openMenu();
  window.addEventListener('popstate', onPopState);
  window.history.back();
  await whenClosed();
  window.removeEventListener('popstate', onPopState);
  expect(onPopState).not.toHaveBeenCalled();
  expect(navigateToUrl).not.toHaveBeenCalled();
});

it('renders nothing and sends no requests on wide screens', async () => {
  setScreenWidth(960);
  const { container } = await renderNavbar();
  expect(container.textContent).toBe('');
  expect(sandbox.requests()).toEqual([]);
});
