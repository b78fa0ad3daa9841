import { expect, it } from 'vitest';
import { useVisit } from './visit';

const visit = useVisit();

it('warns about the remaining balance before deleting an account, and blocks later log-ins', async () => {
  const { current: app } = visit;
  await app.openCase('leave-with-money');
  await app.press('Close Account');
  await app.press('Confirm');
  await app.sees(/management fee equal to €\s27\.00/);
  await app.press('Confirm');
  const field = app.page.getByLabel('Enter the code');
  await field.waitFor();
  const [message] = await app.outbox();
  await field.fill(message?.code?.toLowerCase() ?? '');
  await app.press('Confirm');
  await app.sees('Your account has been successfully deleted');
  await app.isAt('/login');
  await app.submitLogIn('leaver@mivelo.test');
  await app.sees('Incorrect email or password.');
  expect(await app.path()).toBe('/login');
});
