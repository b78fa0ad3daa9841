import { act, renderHook, waitFor } from '@testing-library/react';
import { type ReactNode, Suspense } from 'react';
import useSWR, { type Cache } from 'swr';
import { expect, it, vi } from 'vitest';
import { SecureStorage } from '@/device/secureStorage';
import type { UserInfo } from '@/services/records';
import { useSandbox } from '../../../sandbox/testing/useSandbox';

const sandbox = useSandbox();

/** Renders a component as after a page load, before the stored session has been read. */
async function startPage(suspense: boolean) {
  vi.resetModules();
  const { MVCacheConfig } = await import('./MVCacheConfig');
  const { fetchUms } = await import('@/services/fetchers');
  const cache: Cache = new Map();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <MVCacheConfig provider={() => cache}>
      <Suspense>{children}</Suspense>
    </MVCacheConfig>
  );
  const readInfo = () => {
    const { data, error } = useSWR<UserInfo>('/getUserInfo', fetchUms, { suspense });
    return { data, error };
  };
  const { result } = await act(async () => {
    const renderedHook = renderHook(readInfo, { wrapper });
    expect(sandbox.requests()).toEqual([]);
    return renderedHook;
  });
  const filled = () => [...cache.keys()].filter((key) => cache.get(key)?.data);
  return { result, filled };
}

it.each([true, false])(
  'sends no request before the stored session has been read (suspense %s)',
  async (suspense) => {
    await sandbox.signIn('owner@mivelo.test');
    const { result, filled } = await startPage(suspense);
    await waitFor(() => expect(result.current?.data?.email).toBe('owner@mivelo.test'));
    expect(filled()).toEqual([`${result.current.data?.id}-/getUserInfo`]);
    expect(sandbox.requests()).toHaveLength(1);
  },
);

it('treats an invalid stored token like a guest', async () => {
  await SecureStorage.set({ key: 'AuthStore', value: '{"token":"dam.aged"}' });
  vi.spyOn(console, 'error').mockReturnValue();
  const { result } = await startPage(false);
  await waitFor(() => expect(result.current.error).toMatchObject({ status: 401 }));
});

it('times out without a request when the device’s storage does not respond', async () => {
  vi.useFakeTimers();
  vi.spyOn(IDBObjectStore.prototype, 'get').mockReturnValue({} as IDBRequest);
  const { result } = await startPage(false);
  await act(() => vi.advanceTimersByTimeAsync(15_000));
  expect(result.current.error).toEqual(new Error('Timeout'));
  expect(sandbox.requests()).toEqual([]);
});
