import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import { type ReactNode, Suspense } from 'react';
import useSWR, { type Cache, type Key } from 'swr';
import useSWRInfinite from 'swr/infinite';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { generateGetKey } from '@/services/createFetch';
import { fetchUms } from '@/services/fetchers';
import type { UserInfo } from '@/services/records';
import { session } from '@/services/session';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { MVCacheConfig } from './MVCacheConfig';

const sandbox = useSandbox();
const USER_INFO_PATH = '/mv-ums/ums/getUserInfo';

let cache: Cache;
beforeEach(() => {
  cache = new Map();
});

const storedKeys = () => [...cache.keys()].filter((key) => cache.get(key)?.data !== undefined);

function Email({ suspense = true }: { suspense?: boolean }) {
  const { data } = useSWR<UserInfo>('/getUserInfo', fetchUms, { suspense });
  return <p>{data?.email ?? 'nothing yet'}</p>;
}

/** Stays mounted while the screens change, like the status checks around the app. */
const status = vi.fn(async (_key: string) => 'open');
function Gate() {
  return <output>{useSWR('https://status.test/app.json', status, { fallbackData: 'loading' }).data}</output>;
}

const page = (screens: ReactNode) => (
  <MVCacheConfig provider={() => cache}>
    <Gate />
    <Suspense fallback="wait">{screens}</Suspense>
  </MVCacheConfig>
);

const wrapper = ({ children }: { children: ReactNode }) => page(children);

describe('the data cache', () => {
  it('sends one request for two suspended screens, and stores the response under the user’s ID', async () => {
    const token = await sandbox.signIn('owner@mivelo.test');
    await act(async () => void render(page([<Email key="a" />, <Email key="b" />])));
    expect(await screen.findAllByText('owner@mivelo.test')).toHaveLength(2);
    const { sub } = JSON.parse(atob(token.split('.')[1] ?? ''));
    expect(storedKeys()).toContain(`${sub}-/getUserInfo`);
    expect(sandbox.requests(USER_INFO_PATH)).toHaveLength(1);
  });

  it('shows the next user no data of the previous one', async () => {
    await sandbox.signIn('owner@mivelo.test');
    status.mockClear();
    const view = render(page(null));
    await act(async () => view.rerender(page(<Email />)));
    await screen.findByText('owner@mivelo.test');

    await act(async () => {
      session.setToken('');
      view.rerender(page(null));
    });
    await act(async () => void (await sandbox.signIn('member@mivelo.test')));
    await act(async () => view.rerender(page(<Email />)));
    await screen.findByText('member@mivelo.test');
    expect(screen.getByRole('status').textContent).toBe('open');
    expect(status).toHaveBeenCalledOnce();
  });

  it.each<[string, Key, string | undefined]>([
    ['a string', '/a', '6db57a3c-/a'],
    ['a function', () => '/b', '6db57a3c-/b'],
    ['a function that throws', () => Object(undefined).id.length, undefined],
    ['null', null, undefined],
  ])('accepts %s as the key of a guest', async (_kind, key, stored) => {
    const fetcher = vi.fn(async (plain: string) => plain);
    await act(async () => void renderHook(() => useSWR(key, fetcher), { wrapper }));
    expect(storedKeys().filter((one) => !one.includes('app.json'))).toEqual(stored ? [stored] : []);
    expect(fetcher.mock.calls).toEqual(stored ? [[stored.slice('6db57a3c-'.length)]] : []);
  });

  it('passes the pages’ keys to the fetcher without the user’s ID', async () => {
    const list = () =>
      useSWRInfinite(generateGetKey('/list', 10), async (plain: string) => plain, { initialSize: 2 });
    const { result } = renderHook(list, { wrapper });
    await waitFor(() =>
      expect(result.current.data).toEqual(['/list?page=0&size=10', '/list?page=1&size=10']),
    );
    expect(storedKeys()).toContain('6db57a3c-/list?page=1&size=10');
  });

  it('throws for an array as the key', () => {
    vi.spyOn(console, 'error').mockReturnValue();
    expect(() => renderHook(() => useSWR(['/a', 1], fetchUms), { wrapper })).toThrow(
      'Arrays are not supported!',
    );
  });
});
