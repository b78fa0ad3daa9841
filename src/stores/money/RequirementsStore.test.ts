import { expect, it } from 'vitest';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { UserRecord } from '../user/UserRecord';
import { RequirementsStore } from './RequirementsStore';

const sandbox = useSandbox();
const UPDATE = '/mv-ums/ums/updateAccountForStripeUrgency';

it('submits the missing address and reloads the requirements', async () => {
  await sandbox.signIn('unverified@mivelo.test');
  await UserRecord.getUserInfo();
  await RequirementsStore.fetchRequirements();
  expect(RequirementsStore.requirements).toContain('address');
  await RequirementsStore.updateAddress({ line1: 'Via Roma 1', city: 'Milano', postalCode: '20100' });
  expect(RequirementsStore.requirements).not.toContain('address');
  const { email, country } = UserRecord.user;
  expect(sandbox.requests(UPDATE)).toMatchObject([
    {
      body: { email, countryResidence: country, address: 'Via Roma 1', city: 'Milano', postalCode: '20100' },
    },
  ]);
});
