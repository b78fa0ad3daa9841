import { expect, it, vi } from 'vitest';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { AdBannerStore } from './AdBannerStore';
import { UserStore } from './UserStore';

const sandbox = useSandbox();
const path = '/mv-network/network/advertising/getBanner';

it('shows the banners once the service is back, unless the user has left the page', async () => {
  await sandbox.signIn('member@mivelo.test');
  const show = () => AdBannerStore.showFor('search_bar', ['vpn']);
  const isShown = () => Object.keys(AdBannerStore.banners).length > 0;
  const fail = () => sandbox.fault({ path, status: 503, times: 99 });
  const recover = () => {
    sandbox.state.faults = [];
    window.dispatchEvent(new Event('online'));
  };

  fail();
  expect(await show()).toBe(false);
  recover();
  await vi.waitFor(() => expect(isShown()).toBe(true));

  fail();
  await show();
  AdBannerStore.clear();
  const requestCount = sandbox.requests(path).length;
  recover();
  void show();
  AdBannerStore.clear();
  await vi.waitFor(() => expect(sandbox.requests(path).length).toBe(requestCount + 1));
  expect(isShown()).toBe(false);
});

it.each([
  ['0', 'categories_netflix'],
  ['-1', 'categories_mono'],
  ['no', 'categories_netflix'],
])('with the mono-banner setting "%s" requests the banners of %s', async (setting, page) => {
  await sandbox.signIn('member@mivelo.test');
  UserStore.set('configurations', { 'frontEnd.showMonoBanner': setting });
  await AdBannerStore.showFor('categories_netflix');
  expect(sandbox.requests(path).at(-1)?.body).toMatchObject({ siteContext: page });
});
