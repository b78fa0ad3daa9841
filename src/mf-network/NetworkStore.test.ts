import { expect, it, vi } from 'vitest';
import { JsonStorage } from '@/device/jsonStorage';
import { createInstance } from '@/lib/BaseStore';
import { NetworkStore } from './NetworkStore';

const STORAGE_KEY = 'mf-network.app_state';
const createStore = () => createInstance(NetworkStore);

it('restores the last banner and keeps the fields of older app versions', async () => {
  await JsonStorage.set(STORAGE_KEY, { 'app/usableBannersState': ['a'], 'app/currentBannerState': 'NO_FEE' });
  const store = createStore();
  await store.restore();
  expect(store.currentBanner).toBe('NO_FEE');
  await store.chooseBanner(undefined);
  expect(await JsonStorage.get(STORAGE_KEY)).toEqual({ 'app/usableBannersState': ['a'] });
});

it('saves nothing until the stored record is loaded, then prefers a banner chosen meanwhile', async () => {
  await JsonStorage.set(STORAGE_KEY, { 'app/usableBannersState': ['a'], 'app/currentBannerState': 'NO_FEE' });
  const store = createStore();
  await store.chooseBanner('PREMIUM');
  expect(await JsonStorage.get(STORAGE_KEY)).toMatchObject({ 'app/currentBannerState': 'NO_FEE' });
  await store.restore();
  const mergedRecord = { 'app/usableBannersState': ['a'], 'app/currentBannerState': 'PREMIUM' };
  await vi.waitFor(async () => expect(await JsonStorage.get(STORAGE_KEY)).toEqual(mergedRecord));
});

it('replaces a corrupt record', async () => {
  localStorage.setItem(`CapacitorStorage.${STORAGE_KEY}`, '{"broken');
  vi.spyOn(console, 'error').mockReturnValue();
  const store = createStore();
  await store.restore();
  await store.chooseBanner('PREMIUM');
  expect(await JsonStorage.get(STORAGE_KEY)).toEqual({ 'app/currentBannerState': 'PREMIUM' });
});
