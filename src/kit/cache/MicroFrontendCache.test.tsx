import { act, fireEvent, render, screen } from '@testing-library/react';
import { Component, type ReactNode, Suspense } from 'react';
import useSWR, { useSWRConfig } from 'swr';
import { expect, it, vi } from 'vitest';
import { fetchUms } from '@/services/fetchers';
import type { UserInfo } from '@/services/records';
import { invalidate } from '@/services/sharedCache';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import type { Prefetch } from '../microFrontend/ScreenRow';
import { addPrefetched, MicroFrontendCache } from './MicroFrontendCache';

const sandbox = useSandbox();
const USER_INFO_PATH = '/mv-ums/ums/getUserInfo';
const addToCache = (prefetched: Prefetch) => addPrefetched('mf-experiences', prefetched);

class Retry extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <button type="button" onClick={() => this.setState({ hasFailed: false })}>
        again
      </button>
    );
  }
}

function Email() {
  const { data } = useSWR<UserInfo>('/getUserInfo', fetchUms, { suspense: true });
  const { cache } = useSWRConfig();
  return <p title={[...cache.keys()].join()}>{data?.email}</p>;
}

const openScreen = (name = 'mf-store') =>
  act(async () =>
    render(
      <MicroFrontendCache name={name}>
        <Suspense fallback="wait">
          <Retry>
            <Email />
          </Retry>
        </Suspense>
      </MicroFrontendCache>,
    ),
  );

it('sends one request, keeps its entries while unmounted, and doesn’t share them with other micro-frontends', async () => {
  await sandbox.signIn('owner@mivelo.test');
  const { unmount } = await openScreen();
  expect((await screen.findByText('owner@mivelo.test')).title).toBe('/getUserInfo');
  unmount();
  await openScreen();
  await screen.findByText('owner@mivelo.test');
  await openScreen('mf-network');
  expect(await screen.findAllByText('owner@mivelo.test')).toHaveLength(2);
  expect(sandbox.requests(USER_INFO_PATH)).toHaveLength(2);
});

it('loads inside of an outer Suspense boundary', async () => {
  await sandbox.signIn('owner@mivelo.test');
  const screens = (
    <Suspense fallback="wait">
      <MicroFrontendCache name="mf-auth">
        <Email />
      </MicroFrontendCache>
    </Suspense>
  );
  await act(async () => render(screens));
  await screen.findByText('owner@mivelo.test');
  expect(sandbox.requests(USER_INFO_PATH)).toHaveLength(1);
});

it.each([
  ['the code', [() => invalidate('/getUserInfo'), addToCache]],
  ['the response', [addToCache, () => invalidate('/getUserInfo')]],
])('repeats a prefetched request when its data have changed before %s arrived', async (_case, steps) => {
  await sandbox.signIn('owner@mivelo.test');
  let respond = (_old: object) => {};
  const response = new Promise<object>((resolve) => {
    respond = resolve;
  });
  const prefetched = { path: '/getUserInfo', fetcher: fetchUms, response, requestedAt: Date.now() };
  for (const step of steps) step(prefetched);
  respond({ email: 'former@mivelo.test' });
  await openScreen('mf-experiences');
  await screen.findByText('owner@mivelo.test');
});

it('clears the cache for the next user, whether it is mounted or not', async () => {
  await sandbox.signIn('owner@mivelo.test');
  const { unmount } = await openScreen();
  await screen.findByText('owner@mivelo.test');
  await act(async () => void (await sandbox.signIn('member@mivelo.test')));
  await screen.findByText('member@mivelo.test');
  unmount();
  await sandbox.signIn('visitor@mivelo.test');
  await openScreen();
  await screen.findByText('visitor@mivelo.test');
});

it('sends another request when the user retries a failed screen', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.useFakeTimers({ toFake: ['Date'] });
  await sandbox.signIn('owner@mivelo.test');
  sandbox.fault({ path: USER_INFO_PATH, status: 503 });
  await openScreen();
  const retryButton = await screen.findByRole('button', { name: 'again' });
  expect(sandbox.requests(USER_INFO_PATH)).toHaveLength(1);
  vi.setSystemTime(Date.now() + 1000);
  await act(async () => void fireEvent.click(retryButton));
  await screen.findByText('owner@mivelo.test');
  expect(sandbox.requests(USER_INFO_PATH)).toHaveLength(2);
});
