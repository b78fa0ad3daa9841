import { act, renderHook, waitFor } from '@testing-library/react';
import { type ReactNode, Suspense } from 'react';
import useSWR, { type Cache } from 'swr';
import { expect, it, vi } from 'vitest';
import { SecureStorage } from '@/device/secureStorage';
import type { UserInfo } from '@/services/records';
import { useSandbox } from '../../../sandbox/testing/useSandbox';

const sandbox = useSandbox();

/** Opens a screen as a fresh page does: nobody has asked yet whose session the device holds. */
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
    const opened = renderHook(readInfo, { wrapper });
    expect(sandbox.requests()).toEqual([]);
    return opened;
  });
  const filled = () => [...cache.keys()].filter((key) => cache.get(key)?.data);
  return { result, filled };
}

it.each([true, false])(
  'sends nothing before it is known whose session is stored (suspense %s)',
  async (suspense) => {
    await sandbox.signIn('owner@mivelo.test');
    const { result, filled } = await startPage(suspense);
    await waitFor(() => expect(result.current?.data?.email).toBe('owner@mivelo.test'));
    expect(filled()).toEqual([`${result.current.data?.id}-/getUserInfo`]);
    expect(sandbox.requests()).toHaveLength(1);
  },
);

it('takes a damaged stored token for no user, and goes on', async () => {
  await SecureStorage.set({ key: 'AuthStore', value: '{"token":"dam.aged"}' });
  vi.spyOn(console, 'error').mockReturnValue();
  const { result } = await startPage(false);
  await waitFor(() => expect(result.current.error).toMatchObject({ status: 401 }));
});

it('says so when the device does not answer, without a request', async () => {
  vi.useFakeTimers();
  vi.spyOn(IDBObjectStore.prototype, 'get').mockReturnValue({} as IDBRequest);
  const { result } = await startPage(false);
  await act(() => vi.advanceTimersByTimeAsync(15_000));
  expect(result.current.error).toEqual(new Error('Timeout'));
  expect(sandbox.requests()).toEqual([]);
});
