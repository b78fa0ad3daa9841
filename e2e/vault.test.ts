import { expect, it } from 'vitest';
import { watchSecrets } from './secrets';
import { useVisit, type Visit } from './visit';

const visit = useVisit();

/** Opens a member's credentials. Before that, the group's page may ask whether they are correct. */
async function openCredentials(app: Visit) {
  const prompt = app.page.getByRole('dialog').filter({ hasText: 'Check the credentials' });
  const opening = app.press(/Vaultlet Service/);
  const isBlocked = await Promise.race([opening.then(() => false), prompt.waitFor().then(() => true)]);
  if (isBlocked) await app.page.keyboard.press('Escape');
  await opening;
}

it("saves an owner's credentials, and lets a member use them without seeing the password", async () => {
  const { current: app } = visit;
  const findSecrets = watchSecrets(app);
  await app.open('/_sandbox/try/owner?on=browser');
  await app.press(/Vaultlet Service/);
  const password = app.page.getByLabel('Password', { exact: true });
  await password.fill('New-Otter-1');
  expect(await findSecrets('New-Otter-1')).toEqual([]);
  await app.press('Update credentials');
  await app.sees('Credentials encrypted and saved successfully');

  await app.open('/_sandbox/try/vault-filled?on=browser');
  await openCredentials(app);
  await app.press('Show: Username');
  await app.page.getByRole('button', { name: 'Copy: Username' }).waitFor();
  expect(await findSecrets(await app.page.getByLabel('Username', { exact: true }).inputValue())).toEqual([]);
  expect(await password.inputValue()).toBe('••••••••');
  expect(await app.page.content()).not.toContain('New-Otter-1');
});

it("keeps the credentials' status in sync on open pages of owner and member", async () => {
  const { current: owner } = visit;
  const member = await owner.newProfile();
  await member.page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await owner.open('/_sandbox/try/owner?on=browser');
  await member.open('/_sandbox/try/vault-filled?on=browser');
  for (const { page } of [owner, member]) await page.getByText('Credentials saved').waitFor();
  await openCredentials(member);
  await member.press('Copy: Password');
  await member.sees('Successfully copied');

  await owner.press(/Vaultlet Service/);
  await owner.page.getByLabel('Password', { exact: true }).fill('New-Otter-1');
  await owner.press('Update credentials');
  await owner.sees('Credentials encrypted and saved successfully');
  const clipboardText = () => member.page.evaluate(() => navigator.clipboard.readText());
  await member.press('Copy: Password');
  await expect.poll(clipboardText).toBe('New-Otter-1');

  await member.press('Verify credentials');
  await member.press('Incorrect credentials');
  await member.press('VERIFICATION');
  await member.sees('Your verification credentials have been successfully saved');
  await owner.page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await owner.sees('Incorrect');
});

it('asks before back navigation discards credentials', async () => {
  const { current: app } = visit;
  await app.open('/_sandbox/try/owner?on=browser');
  await app.press(/Vaultlet Service/);
  const password = app.page.getByLabel('Password', { exact: true });
  await password.fill('New-Otter-1');
  await app.page.goBack();
  await app.sees('Leave without saving?');
  await app.page.goBack();
  await app.page.getByText('Leave without saving?').waitFor({ state: 'detached' });
  expect(await password.inputValue()).toBe('New-Otter-1');
  await app.page.goBack();
  await app.press("Don't save");
  await app.page.getByRole('button', { name: /Vaultlet Service/ }).waitFor();
  expect(await app.path()).toMatch(/^\/post\/\d+$/);
});
