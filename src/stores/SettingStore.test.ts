import { expect, it } from 'vitest';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { SettingStore } from './SettingStore';

const sandbox = useSandbox();

it('offers the countries and states in which people can have an account', async () => {
  sandbox.fault({ path: '/mv-ums/ums/settings/getActiveCountries', drop: true });
  expect(await SettingStore.v2GetActiveCountries()).toBe(false);
  expect(SettingStore.activeCountries).toEqual([]);
  await SettingStore.v2GetActiveCountries();
  expect(SettingStore.activeCountries[0]).toEqual({ name: 'Italy', code: 'IT', stateRequired: false });
  expect(await SettingStore.getActiveStates('US')).toContainEqual({ code: 'NY', fullName: 'New York' });
});
