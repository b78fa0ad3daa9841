import { fireEvent, render } from '@testing-library/react';
import { BrowserRouter } from 'react-router';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { JsonStorage } from '@/device/jsonStorage';
import { resetSignedInStores } from '@/lib/BaseStore';
import { sleep } from '@/lib/sleep';
import { settings } from '@/services/settings';
import { AppShellStore } from '@/stores/AppShellStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { TrackingStore } from '@/stores/TrackingStore';
import { slowDownStorage } from '@/stores/testing/slowDownStorage';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { ParamsReader } from './ParamsReader';
import { captureStartUrl } from './start/startUrl';

/** Stub of the native install referrer plugin. */
const referrerPlugin = vi.hoisted(() => {
  const plugin = { referrerUrl: undefined as string | undefined, asked: 0 };
  const nativePromise = async () => {
    plugin.asked += 1;
    return { referrerUrl: plugin.referrerUrl };
  };
  const methods = [{ name: 'getReferrerDetails', rtype: 'promise' }];
  Object.assign(globalThis, {
    CapacitorCustomPlatform: { name: 'android' },
    Capacitor: { PluginHeaders: [{ name: 'InstallReferrer', methods }], nativePromise },
  });
  return plugin;
});

const sandbox = useSandbox();

async function open(url: string) {
  window.history.replaceState(null, '', url);
  captureStartUrl();
  const view = render(
    <BrowserRouter>
      <ParamsReader />
    </BrowserRouter>,
  );
  await sleep(100);
  return view;
}

const currentUrl = () => window.location.pathname + window.location.search;

async function reloadStoredTracking() {
  TrackingStore.reset();
  await TrackingStore.fromStorage();
  return TrackingStore;
}

beforeEach(() => {
  resetSignedInStores();
  Object.assign(referrerPlugin, { referrerUrl: undefined, asked: 0 });
});

describe('start address', () => {
  it.each([
    ['/post/12?trk=inviter', '/post/12?trk=inviter'],
    ['/post/12?trk=inviter&token_referrer=abc&x=1', '/invite?x=1&postId=12'],
    ['/post/12?trk=inviter&amp;token_referrer=abc&amp;x=1', '/invite?x=1&postId=12'],
    ['/post/12/checkout?trk=inviter&token_referrer=a', '/invite?postId=12'],
    ['/?utm_content=go-signup', '/sign-up?utm_content=go-signup'],
    ['/?utm_content=promo-gratis', '/free4ever'],
  ])('opens %s as %s', async (url, expectedUrl) => {
    await open(url);
    await vi.waitFor(() => expect(currentUrl()).toBe(expectedUrl));
  });

  it("doesn't redirect if the user has interacted with the page before the response arrives", async () => {
    const { id } = sandbox.state.accounts[0] ?? {};
    const path = `/mv-retention/retention/referral_promo/isReferrerIdValid/${id}`;
    sandbox.fault({ path, delay: 50 });
    const assign = vi.spyOn(window.location, 'assign').mockReturnValue();
    const reading = open(`/sign-up?tag=viral_loop&channel=link&referrer_id=${id}`);
    await vi.waitFor(() => expect(sandbox.requests(path)).toHaveLength(1));
    fireEvent.input(document.body);
    await reading;
    await sandbox.waitForResponses();
    expect(assign).not.toHaveBeenCalled();
  });

  it.each([
    ['/?utm_url=home', `${settings.PUBLIC_SITE}it/?utm_url=home`],
    ['/?aff_landing=partner.example', 'https://partner.example/'],
    ['/?aff_landing=javascript:alert(1)//https://x', undefined],
  ])('redirects %s to the external address %s', async (url, target) => {
    const assign = vi.spyOn(window.location, 'assign').mockReturnValue();
    await open(url);
    expect(assign.mock.calls).toEqual(target ? [[target]] : []);
  });

  it('stores the campaign even if the device storage is slow', async () => {
    slowDownStorage();
    await open('/post/12?utm_source=x');
    await expect
      .poll(() => JsonStorage.get('TrackingStore'), { timeout: 10_000 })
      .toMatchObject({
        utm: { utm_source: 'x' },
        promo: { source: 'x' },
      });
  });

  it('passes a join request on without storing it', async () => {
    await open('/feed/requests?sharing_request_id=77&utm_source=x');
    expect(NavigationStore.params).toMatchObject({ sharingRequestId: '77' });
    expect(AppShellStore.params.sharingRequestId).toBe('77');
    expect((await reloadStoredTracking()).promo).toBeNull();
  });

  it('parses a query with HTML-escaped separators', async () => {
    await open('/?utm_source=a&amp;utm_medium=b');
    expect(AppShellStore.params.utm).toEqual({ utm_source: 'a', utm_medium: 'b' });
  });

  it('reads addresses that are pushed later, but not replaced ones', async () => {
    await open('/home/full');
    NavigationStore.redirect('/home?utm_source=replaced');
    await vi.waitFor(() => expect(currentUrl()).toBe('/home?utm_source=replaced'));
    expect(TrackingStore.promo).toBeNull();
    NavigationStore.stack('/home?utm_source=pushed');
    await vi.waitFor(() => expect(TrackingStore.promo?.source).toBe('pushed'));
  });

  it("isn't read again when the component is remounted", async () => {
    const { unmount } = await open('/?utm_content=signup');
    await vi.waitFor(() => expect(currentUrl()).toBe('/sign-up?utm_content=signup'));
    unmount();
    const { history } = NavigationStore;
    render(
      <BrowserRouter>
        <ParamsReader />
      </BrowserRouter>,
    );
    expect(NavigationStore.history).toEqual(history);
    expect(NavigationStore.route).toBe('/sign-up');
  });
});

describe('install referrer', () => {
  it('is read only once per device', async () => {
    referrerPlugin.referrerUrl = encodeURIComponent(
      'https://store.example/app?utm_source=store&utm_content=signup',
    );
    const { unmount } = await open('/home/full');
    expect(await reloadStoredTracking()).toMatchObject({ promo: { source: 'store' } });
    expect(currentUrl()).toBe('/home/full');
    unmount();
    await open('/home/full');
    expect(referrerPlugin.asked).toBe(1);
  });

  it('ignores a malformed address', async () => {
    const log = vi.spyOn(console, 'error').mockReturnValue();
    referrerPlugin.referrerUrl = '%E0%A4%A';
    await open('/?utm_source=x');
    expect(log).toHaveBeenCalledWith('the install referrer "%E0%A4%A" is not a proper url');
    expect(TrackingStore.promo?.source).toBe('x');
  });
});

it('calls the cleanup callback of a screen on back navigation', async () => {
  const cleanUp = vi.fn();
  await open('/account/wallet');
  NavigationStore.stack('/payment-history');
  await sleep(50);
  NavigationStore.set('callbacks', { '/payment-history': cleanUp });
  NavigationStore.stack('/post/5');
  await sleep(50);
  expect(cleanUp).not.toHaveBeenCalled();
  window.history.back();
  await sleep(50);
  window.history.back();
  await sleep(50);
  expect(cleanUp).toHaveBeenCalledOnce();
});
