import { expect, it } from 'vitest';
import { urlOf } from './engine';
import { useVisit, type Visit } from './visit';

const visit = useVisit({ blocksPopups: true });
const RECEIPT_URL_PATH = '/mv-billing/billing/getUrlInvoice/*';

/** Delay after which browsers no longer let a click open a window. */
const SLOW_MS = 6000;

/** Runs an action that opens a window, and returns the heading of the page that loads there. */
async function windowAfter(app: Visit, openWindow: () => Promise<void>): Promise<string | null> {
  const [newPage] = await Promise.all([app.page.context().waitForEvent('page'), openWindow()]);
  await expect.poll(() => urlOf(newPage)).toMatch(/receipts/);
  expect(await newPage.evaluate(() => window.opener)).toBeNull();
  return newPage.locator('h1').textContent();
}

it('opens although its URL loads slowly, and through a link when popups are blocked', async () => {
  const app = visit.current;
  await app.openCase('history');
  await app.addFault({ path: RECEIPT_URL_PATH, delay: SLOW_MS });
  const [request, heading] = await Promise.all([
    app.page.waitForRequest(/getUrlInvoice/),
    windowAfter(app, () => app.press('Receipt')),
  ]);
  expect(heading).toMatch(/^Receipt/);

  await app.open(`/invoice/${request.url().split('/').at(-1)}`);
  await app.isAt('/account/wallet');
  expect(await windowAfter(app, () => app.press('Open'))).toMatch(/^Receipt/);
  await expect.poll(() => app.page.getByRole('dialog').count()).toBe(0);
});

it('leaves no empty window open when the receipt is missing', async () => {
  const app = visit.current;
  await app.openCase('history');
  await app.addFault({ path: RECEIPT_URL_PATH, status: 404 });
  await app.press('Receipt');
  await app.sees('We couldn');
  await expect.poll(() => app.page.context().pages()).toHaveLength(1);
});
