import { act, render, screen } from '@testing-library/react';
import { type ReactNode, Suspense } from 'react';
import useSWR from 'swr';
import useSWRInfinite from 'swr/infinite';
import { beforeEach, expect, it, vi } from 'vitest';
import { generateGetKey } from '@/services/createFetch';
import { cacheForHooks, invalidate, sharedCache } from '@/services/sharedCache';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { useUserInfo } from '../data/userHooks';
import { MicroFrontendCache } from './MicroFrontendCache';
import { MVCacheConfig } from './MVCacheConfig';

const sandbox = useSandbox();
const USER_INFO_PATH = '/mv-ums/ums/getUserInfo';

const Name = () => <p>{useUserInfo().name}</p>;

const mainApp = (screens: ReactNode) => (
  <MVCacheConfig provider={() => new Map()}>
    <Suspense>{screens}</Suspense>
  </MVCacheConfig>
);
const microFrontend = (screens: ReactNode) => (
  <MicroFrontendCache name="mf-store">
    <Suspense>{screens}</Suspense>
  </MicroFrontendCache>
);

const names = () => screen.getAllByText(/./, { selector: 'p' }).map(({ textContent }) => textContent);

beforeEach(() => void sandbox.signIn('owner@mivelo.test'));

it.each([
  ['the main app', mainApp],
  ['a micro-frontend', microFrontend],
])('%s shows the data of a store without a request, and follows their updates', async (_where, inCache) => {
  const reload = vi.fn(async () => true);
  cacheForHooks('/getUserInfo', { name: 'Olivia' }, reload);
  await act(async () => void render(inCache(<Name />)));
  expect(names()).toEqual(['Olivia']);
  await act(async () => cacheForHooks('/getUserInfo', { name: 'Liv' }, reload));
  expect(names()).toEqual(['Liv']);
  await act(async () => invalidate('/getUserInfo'));
  expect(reload).toHaveBeenCalledOnce();
  expect(sandbox.requests(USER_INFO_PATH)).toEqual([]);
  // The store can't reload its data, so the screen sends a request itself.
  cacheForHooks('/getUserInfo', { name: 'Old' }, async () => false);
  await act(async () => invalidate('/getUserInfo'));
  await vi.waitFor(() => expect(sandbox.requests(USER_INFO_PATH)).toHaveLength(1));
});

it('reloads the store again when the data change before its response arrives', async () => {
  const resolvers: ((isLoaded: boolean) => void)[] = [];
  cacheForHooks('/getUserInfo', { name: 'Old' }, () => new Promise((resolve) => resolvers.push(resolve)));
  invalidate('/getUserInfo');
  expect(sharedCache.get('/getUserInfo')).toBeUndefined();
  invalidate('/getUserInfo');
  expect(resolvers).toHaveLength(2);
});

it('reloads the store when the data changed before its first response', () => {
  const reload = vi.fn(async () => true);
  invalidate('/notificationsSummary');
  cacheForHooks('/notificationsSummary', { name: 'Old' }, reload);
  expect([reload.mock.calls.length, sharedCache.get('/notificationsSummary')]).toEqual([1, undefined]);
  cacheForHooks('/notificationsSummary', { name: 'New' }, reload);
  expect([reload.mock.calls.length, sharedCache.get('/notificationsSummary')?.data]).toEqual([
    1,
    { name: 'New' },
  ]);
});

it('shows the next user no data of the previous one', async () => {
  cacheForHooks('/getUserInfo', { name: 'Olivia' }, async () => true);
  await sandbox.signIn('member@mivelo.test');
  await act(async () => void render(mainApp(<Name />)));
  await vi.waitFor(() => expect(names()).not.toEqual(['Olivia']));
});

let version = 0;
const fetcher = async () => `version ${version}`;
const renderedVersions = new Set<string>();

function SinglePage() {
  const { data } = useSWR('/list?of=me', fetcher, { suspense: true });
  renderedVersions.add(data);
  return <p>{data}</p>;
}

function Pages() {
  return <p>{useSWRInfinite(generateGetKey('/list', 10), fetcher, { suspense: true }).data}</p>;
}

it('invalidates lists and unmounted screens, whatever their query is', async () => {
  const cache = new Map();
  const page = (screens: ReactNode) => (
    <MVCacheConfig provider={() => cache}>
      <Suspense>{screens}</Suspense>
    </MVCacheConfig>
  );
  version = 1;
  const view = await act(async () => render(page([<SinglePage key="a" />, <Pages key="b" />])));
  await vi.waitFor(() => expect(names()).toEqual(['version 1', 'version 1']));
  version = 2;
  await act(async () => invalidate('/list'));
  await vi.waitFor(() => expect(names()).toEqual(['version 2', 'version 2']));

  view.rerender(page(null));
  version = 3;
  await act(async () => invalidate('/other', '/list'));
  renderedVersions.clear();
  await act(async () => view.rerender(page(<SinglePage />)));
  await vi.waitFor(() => expect(names()).toEqual(['version 3']));
  expect([...renderedVersions]).toEqual(['version 3']);
});
