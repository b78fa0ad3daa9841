import { expect, it } from 'vitest';
import { useVisit } from './visit';

const visit = useVisit();

it("shows a guest groups of the guest's country, and joins one after the log-in", async () => {
  const { current: app } = visit;
  const { page } = app;
  await app.setGuestCountry('ES');
  await app.open('/public');
  await app.press('Spotify Familiar, quedan plazas');
  const dialog = page.getByRole('dialog', { name: 'Spotify Familiar, quedan plazas' });
  await dialog.waitFor();
  await page.goBack();
  await dialog.waitFor({ state: 'detached' });
  await app.isAt('/public');

  await app.press('Spotify Familiar, quedan plazas');
  await app.press('How sharing works');
  await app.sees('Joining is simple!');
  expect(await app.requests('/mv-ums/ums/getConfigurations')).toEqual([]);
  await app.press('Join');
  await app.isAt('/login');
  await app.submitLogIn('visitor@mivelo.test');
  await app.sees('How do you know the admin?');
  expect(await app.path()).toMatch(/^\/post\/\d+\/checkout$/);
});

it.each([
  ['/sharings/pending', 'Manage your Groups', '/sign-up?redirect=/sharings/pending'],
  ['//example.org/x', 'Sign up or login to continue.', '/sign-up'],
])('asks a guest redirected to %s to sign up', async (action, title, authPath) => {
  const { current: app } = visit;
  await app.open(`/public?${new URLSearchParams({ action })}`);
  await app.page.getByRole('dialog', { name: title }).waitFor();
  await app.press('Sign up');
  await app.isAt(authPath);
});
