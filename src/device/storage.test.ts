import { Capacitor } from '@capacitor/core';
import { Preferences } from '@capacitor/preferences';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { session } from '@/services/session';
import { JsonStorage } from './jsonStorage';
import { isNative } from './platform';
import { SecureStorage } from './secureStorage';
import { visitedFlag } from './visitedFlag';

describe('JsonStorage', () => {
  it('returns stored values unchanged', async () => {
    await JsonStorage.set('settings', { a_b: 1, list: [1, 2] });
    expect(await JsonStorage.get('settings')).toEqual({ a_b: 1, list: [1, 2] });
    await JsonStorage.remove('settings');
    expect(await JsonStorage.get('settings')).toBeNull();
  });

  it.each(['', 'undefined'])('treats the text %j as missing', async (value) => {
    await Preferences.set({ key: 'odd', value });
    expect(await JsonStorage.get('odd')).toBeNull();
  });

  it('rejects if the stored text is not JSON, so that callers keep their defaults', async () => {
    await Preferences.set({ key: 'broken', value: '{"a":' });
    await expect(JsonStorage.get('broken')).rejects.toThrow();
  });
});

describe('SecureStorage in a browser', () => {
  it('does not store secrets in readable form', async () => {
    await SecureStorage.set({ key: 'AuthStore', value: '{"token":"top secret"}' });
    expect(await SecureStorage.get({ key: 'AuthStore' })).toEqual({ value: '{"token":"top secret"}' });
    expect(JSON.stringify(localStorage)).not.toContain('top secret');
  });

  it('rejects for a missing entry, but removes it without an error', async () => {
    await SecureStorage.remove({ key: 'AuthStore' });
    await SecureStorage.remove({ key: 'AuthStore' });
    await expect(SecureStorage.get({ key: 'AuthStore' })).rejects.toThrow('AuthStore');
  });
});

describe('A browser that has lost its key', () => {
  const changeKeys = (change: (keys: IDBObjectStore) => void) =>
    new Promise((resolve, reject) => {
      const openRequest = indexedDB.open('mivelo-vault');
      openRequest.onerror = reject;
      openRequest.onsuccess = () => {
        const transaction = openRequest.result.transaction('keys', 'readwrite');
        transaction.oncomplete = resolve;
        change(transaction.objectStore('keys'));
      };
    });

  it.each<[string, (keys: IDBObjectStore) => void]>([
    ['gone', (keys) => keys.clear()],
    ['damaged', (keys) => keys.put({}, 'key')],
  ])('stores the next session even if the key is %s', async (_how, change) => {
    await SecureStorage.set({ key: 'AuthStore', value: 'old' });
    await changeKeys(change);
    await expect(SecureStorage.get({ key: 'AuthStore' })).rejects.toThrow();
    await SecureStorage.set({ key: 'AuthStore', value: 'new' });
    expect(await SecureStorage.get({ key: 'AuthStore' })).toEqual({ value: 'new' });
  });
});

it('rejects if the browser’s database never responds', async () => {
  vi.resetModules();
  vi.useFakeTimers();
  vi.spyOn(indexedDB, 'open').mockReturnValue({} as IDBOpenDBRequest);
  const reloadedModule = await import('./secureStorage');
  const rejection = expect(reloadedModule.SecureStorage.get({ key: 'AuthStore' })).rejects.toThrow(
    'does not open',
  );
  await vi.advanceTimersByTimeAsync(5000);
  await rejection;
  vi.useRealTimers();
});

it('treats browsers of other apps as browsers, even if they have a bridge like the native app', async () => {
  vi.stubGlobal('webkit', { messageHandlers: { bridge: {} } });
  expect(Capacitor.isNativePlatform()).toBe(true);
  expect(isNative()).toBe(false);
  await SecureStorage.set({ key: 'AuthStore', value: 'top secret' });
  expect(await SecureStorage.get({ key: 'AuthStore' })).toEqual({ value: 'top secret' });
  vi.unstubAllGlobals();
});

describe('SecureStorage on a phone', () => {
  /**
   * Value of the plugin's `KeychainAccess.afterFirstUnlock`. An import would load the plugin before the
   * simulated phone exists.
   */
  const AFTER_FIRST_UNLOCK = 2;
  const keychain = new Map<string, { data: string; access: number }>();

  beforeEach(() => {
    const pluginMethods: Record<
      string,
      (options: { prefixedKey: string; data: string; access: number }) => unknown
    > = {
      internalSetItem: ({ prefixedKey, data, access }) => void keychain.set(prefixedKey, { data, access }),
      internalGetItem: ({ prefixedKey }) => ({ data: keychain.get(prefixedKey)?.data ?? null }),
    };
    const methods = Object.keys(pluginMethods).map((name) => ({ name, rtype: 'promise' }));
    Object.assign(window, { webkit: { messageHandlers: { bridge: {} } } });
    Object.assign(Capacitor, {
      PluginHeaders: [{ name: 'SecureStorage', methods }],
      nativePromise: async (_plugin: string, method: string, options: never) =>
        pluginMethods[method]?.(options),
    });
  });
  afterEach(() => {
    Reflect.deleteProperty(window, 'webkit');
    Reflect.deleteProperty(Capacitor, 'PluginHeaders');
  });

  it('stores secrets in the keychain, where a start in the background can read them', async () => {
    await SecureStorage.set({ key: 'AuthStore', value: 'top secret' });
    expect(await SecureStorage.get({ key: 'AuthStore' })).toEqual({ value: 'top secret' });
    expect([...keychain.values()]).toEqual([{ data: 'top secret', access: AFTER_FIRST_UNLOCK }]);
    await expect(SecureStorage.get({ key: 'nothing' })).rejects.toThrow('nothing');
  });

  it('signs nobody in after the app was deleted and installed again, as iPhones keep the keychain', async () => {
    await visitedFlag.store();
    await session.store({ token: 'former' });
    expect(await session.stored()).toEqual({ token: 'former' });
    const getSpy = vi.spyOn(JsonStorage, 'get').mockRejectedValue(new Error('unreadable'));
    expect(await session.stored()).toEqual({ token: 'former' });
    getSpy.mockRestore();
    await Preferences.clear();
    await expect(session.stored()).rejects.toThrow();
  });
});
