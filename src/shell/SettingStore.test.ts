import { expect, it } from 'vitest';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { AuthStore } from './AuthStore';
import { SettingStore } from './SettingStore';

const sandbox = useSandbox();

it('offers the countries and states in which people can have an account', async () => {
  sandbox.fault({ path: '/mv-ums/ums/settings/getActiveCountries', drop: true });
  await AuthStore.v2GetActiveCountries();
  expect(AuthStore.countries).toEqual([]);
  await AuthStore.v2GetActiveCountries();
  expect(AuthStore.countries[0]).toEqual({ label: 'Italy', value: 'IT' });
  expect(await SettingStore.getActiveStates('US')).toContainEqual({ code: 'NY', fullName: 'New York' });
});
