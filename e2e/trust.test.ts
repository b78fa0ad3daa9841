import { expect, it } from 'vitest';
import { useVisit, Visit } from './visit';

const visit = useVisit();

it('raises the trust level on the open page when the e-mail address is verified in another window', async () => {
  const app = visit.current;
  await app.openCase('trust-nothing');
  await app.press('Confirm your email address');
  await app.sees('Take a look at your email inbox');
  await app.press('Resend email');
  await expect.poll(async () => (await app.outbox())[0]?.link).toBeTruthy();
  const mailTab = new Visit(await app.page.context().newPage(), app.address);
  await mailTab.page.goto((await app.outbox())[0]?.link ?? '');

  await app.page.getByRole('dialog').waitFor({ state: 'hidden' });
  await app.page.locator('.MissionRow[data-completed=true]', { hasText: 'Confirm your email' }).waitFor();
  await app.page.locator('.MvTrustLinearProgress--badge', { hasText: '10' }).waitFor();
});
