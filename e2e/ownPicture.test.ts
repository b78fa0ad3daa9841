import { it } from 'vitest';
import { useVisit } from './visit';

const visit = useVisit();

it('updates a new profile picture in all navigation bars at once', async () => {
  const { current: app } = visit;
  await app.openCase('leave-as-owner');
  await app.sees('Close Account');
  await app.goTo('/account/profile');
  await app.press('Change your profile picture');
  const [fileChooser] = await Promise.all([app.page.waitForEvent('filechooser'), app.press('Upload')]);
  await fileChooser.setFiles('public/logo.png');
  await app.sees('Your profile picture has been successfully changed');
  await app.goTo('/v2/');
  await app.page.locator('header img[src*="/uploads/"]').first().waitFor();
});

it('reads chosen pictures on iPhones in Lockdown Mode', async () => {
  const { current: app } = visit;
  await app.page.addInitScript(() => Reflect.deleteProperty(window, 'FileReader'));
  await app.openCase('leave-as-owner');
  await app.goTo('/account/profile');
  await app.press('Change your profile picture');
  const [fileChooser] = await Promise.all([app.page.waitForEvent('filechooser'), app.press('Upload')]);
  await fileChooser.setFiles('public/logo.png');
  await app.sees('Your profile picture has been successfully changed');
});
