import { Preferences } from '@capacitor/preferences';
import { describe, expect, it } from 'vitest';
import { JsonStorage } from './jsonStorage';
import { SecureStorage } from './secureStorage';

describe('JsonStorage', () => {
  it('gives back what was stored, unchanged', async () => {
    await JsonStorage.set('settings', { a_b: 1, list: [1, 2] });
    expect(await JsonStorage.get('settings')).toEqual({ a_b: 1, list: [1, 2] });
    await JsonStorage.remove('settings');
    expect(await JsonStorage.get('settings')).toBeNull();
  });

  it.each(['', 'undefined'])('counts the text %j as nothing stored', async (value) => {
    await Preferences.set({ key: 'odd', value });
    expect(await JsonStorage.get('odd')).toBeNull();
  });

  it('fails on a text that is not JSON, so that callers keep their defaults', async () => {
    await Preferences.set({ key: 'broken', value: '{"a":' });
    await expect(JsonStorage.get('broken')).rejects.toThrow();
  });
});

describe('SecureStorage in a browser', () => {
  it('keeps a secret readable for the app only', async () => {
    await SecureStorage.set({ key: 'AuthStore', value: '{"token":"top secret"}' });
    expect(await SecureStorage.get({ key: 'AuthStore' })).toEqual({ value: '{"token":"top secret"}' });
    expect(JSON.stringify(localStorage)).not.toContain('top secret');
  });

  it('fails for a missing entry, and removes a missing entry without complaint', async () => {
    await SecureStorage.remove({ key: 'AuthStore' });
    await SecureStorage.remove({ key: 'AuthStore' });
    await expect(SecureStorage.get({ key: 'AuthStore' })).rejects.toThrow('AuthStore');
  });
});
