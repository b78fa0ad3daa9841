import { expect, it } from 'vitest';
import { useVisit } from './visit';

const visit = useVisit();

it('somebody looks into one group after the other', async () => {
  const { page, address } = visit.current;
  await page.goto(`${address}/_sandbox/try/free-slots?on=browser`);
  const title = page.getByRole('heading', { level: 1 });
  await title.waitFor();
  await visit.current.open('/home/full');
  const cards = page.getByRole('article').getByRole('link');
  for (const index of [0, 1]) {
    const name = await cards.nth(index).innerText();
    await cards.nth(index).click();
    await expect.poll(() => title.innerText(), { timeout: 8000 }).toBe(name);
    await visit.current.press('Back');
    await visit.current.isAt('/home/full');
  }
});
