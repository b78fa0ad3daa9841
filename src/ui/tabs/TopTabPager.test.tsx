import { act, fireEvent, screen } from '@testing-library/react';
import { useLocation } from 'react-router';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { TabViewStore } from '@/stores/TabViewStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { setScreenWidth } from '../../../sandbox/testing/setScreenWidth';
import { TopTabPager } from './TopTabPager';

const routes = ['trust', 'wallet', 'settings'].map((key) => ({ key, title: `My ${key}` }));

function Account() {
  const route = useLocation().pathname.split('/')[2];
  return (
    <TopTabPager target="/account" route={route} routes={routes} renderScene={(key) => `This is ${key}`} />
  );
}

beforeEach(() => LanguageStore.init('en'));
afterEach(() => {
  TabViewStore.reset();
  NavigationStore.reset();
  setScreenWidth(1024);
});

const scene = () => screen.getByRole('tabpanel').textContent;
const selectedTab = () => screen.getByRole('tab', { selected: true }).textContent;

it.each(['/account', '/account/wallet'])(
  'navigates from "%s" to the route of the clicked tab',
  async (start) => {
    const { currentUrl } = renderInRouter(start, <Account />);
    await act(async () => fireEvent.click(screen.getByRole('tab', { name: 'My settings' })));
    expect([currentUrl(), scene(), selectedTab()]).toEqual([
      '/account/settings',
      'This is settings',
      'My settings',
    ]);
    expect(TabViewStore.collector['/account']).toBe('settings');
    expect(TabViewStore.has('settings')).toBe(true);
  },
);

it('follows the route, whichever tab was clicked before', async () => {
  TabViewStore.init('/account', 'trust');
  renderInRouter('/account/wallet', <Account />);
  expect(scene()).toBe('This is wallet');
  await act(async () => fireEvent.click(screen.getByRole('tab', { name: 'My trust' })));
  await act(async () => void NavigationStore.topTab('/account/wallet'));
  expect(scene()).toBe('This is wallet');
});

it('shows the first tab for an unknown route', () => {
  renderInRouter('/account/nonsense', <Account />);
  expect([scene(), selectedTab()]).toEqual(['This is trust', 'My trust']);
});

it('selects no tab for other content, and supports the keyboard', async () => {
  const { currentUrl } = renderInRouter(
    '/account/trust',
    <TopTabPager
      hasOthers
      target="/account"
      route="trust"
      routes={routes.slice(1)}
      renderScene={() => 'This is trust'}
    />,
  );
  expect(scene()).toBe('This is trust');
  expect(screen.queryByRole('tab', { selected: true })).toBeNull();
  const wallet = screen.getByRole('tab', { name: 'My wallet' });
  expect(wallet.tabIndex).toBe(0);
  await act(async () => fireEvent.click(wallet));
  expect(currentUrl()).toBe('/account/wallet');
});

it("moves the focus with the arrow keys, and prefers the app's tab names on phones", () => {
  setScreenWidth(390);
  renderInRouter(
    '/feed',
    <TopTabPager
      target="/feed"
      routes={[
        { key: 'requests', title: '3 Requests' },
        { key: 'other', title: 'Other' },
      ]}
      renderScene={(key) => key}
    />,
  );
  const [first, last] = screen.getAllByRole('tab');
  expect([first?.textContent, last?.textContent]).toEqual(['Requests', 'Other']);
  first?.focus();
  const strip = screen.getByRole('tablist');
  fireEvent.keyDown(strip, { key: 'ArrowLeft' });
  expect(document.activeElement).toBe(last);
  fireEvent.keyDown(strip, { key: 'ArrowRight' });
  expect(document.activeElement).toBe(first);
});
