import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { BrowserRouter, Link, useLocation } from 'react-router';
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { setScreenWidth } from '../../../sandbox/testing/setScreenWidth';
import { PageHeader } from './PageHeader';
import { ResponsiveHeader } from './ResponsiveHeader';

beforeAll(() => LanguageStore.init('en'));
beforeEach(() => setScreenWidth(400));
afterEach(() => {
  setScreenWidth(1024);
});

const Address = () => <output>{useLocation().pathname}</output>;

function open(address: string, screenBelow = <ResponsiveHeader>the full header</ResponsiveHeader>) {
  window.history.replaceState(null, '', address);
  return render(
    <BrowserRouter>
      {screenBelow}
      <Address />
    </BrowserRouter>,
  );
}

it.each([
  ['/account/wallet', 'Wallet', true],
  ['/account', undefined, true],
  ['/account/devices', undefined, true],
  ['/social', 'Contacts', false],
  ['/social/suggestions', 'Suggested for you', true],
  ['/referral/activated', 'Activated', true],
  ['/referral/other', 'Invite Friends', true],
  ['/withdraw/iban', undefined, true],
])('titles %s on phones: %s, way back: %s', (address, title, hasBack) => {
  open(address);
  expect(screen.queryByRole('heading')?.textContent).toBe(title);
  expect(screen.queryByRole('button', { name: 'Back' }) !== null).toBe(hasBack);
  expect(screen.queryByText('the full header')).toBeNull();
});

it.each([
  ['/post/12/chat', 400],
  ['/account/wallet', 960],
])('leaves %s at %i px its full header', (address, width) => {
  setScreenWidth(width);
  open(address);
  screen.getByText('the full header');
  expect(screen.queryByRole('heading')).toBeNull();
});

it('goes home from a page that the app was opened on, else to the page before', async () => {
  open(
    '/account/wallet',
    <>
      <ResponsiveHeader>the full header</ResponsiveHeader>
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
