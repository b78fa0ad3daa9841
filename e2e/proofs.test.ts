import { expect, it } from 'vitest';
import { useVisit, type Visit } from './visit';

const visit = useVisit({ blocksPopups: true });

async function createGroup(app: Visit) {
  await app.openCase('create-to-prove');
  await app.press(/^Netflix Standard/);
  await app.press('Continue');
  await app.sees('How many slots do you offer?');
  await app.press('Continue');
  await app.press('Public');
  await app.page.getByRole('checkbox').check();
  await app.press('Create the group');
  await app.sees('Your group is open!');
  await app.press('Continue');
}

it('shows a preview of a PDF before the upload', async () => {
  const app = visit.current;
  await createGroup(app);
  await app.press('Payment receipt');
  const source = await app.newProfile();
  await source.page.setContent('<h1 style="background: #123; height: 50vh">Invoice</h1>');
  const buffer = await source.page.pdf({ printBackground: true });
  await app.page
    .locator('input[type=file]')
    .setInputFiles({ name: 'invoice.pdf', mimeType: 'application/pdf', buffer });
  const readBlueValue = () =>
    app.page.locator('canvas').evaluate((canvas: HTMLCanvasElement) => {
      const { data } = canvas.getContext('2d')?.getImageData(canvas.width / 2, canvas.height / 4, 1, 1) ?? {};
      return data?.[2];
    });
  await expect.poll(readBlueValue).toBe(0x33);
  await app.press('Upload');
  await app.press('Next');
  await app.sees('Write the first message');
});

it('keeps what a large photo shows on iPads, whose canvases hold 16.7 megapixels only', async () => {
  const app = visit.current;
  await app.page.addInitScript(() => {
    const isTooLarge = ({ width, height }: HTMLCanvasElement | OffscreenCanvas) => width * height > 4096 ** 2;
    for (const { prototype } of [CanvasRenderingContext2D, OffscreenCanvasRenderingContext2D]) {
      const { drawImage } = prototype;
      prototype.drawImage = function draw(...options: unknown[]) {
        if (!isTooLarge(this.canvas)) Reflect.apply(drawImage, this, options);
      };
    }
  });
  await createGroup(app);
  await app.press('Payment receipt');
  const photo = await app.page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 6000, height: 4000 });
    canvas.getContext('2d')?.fillRect(0, 0, 6000, 4000);
    return canvas.toDataURL('image/jpeg');
  });
  const buffer = Buffer.from(photo.split(',')[1] ?? '', 'base64');
  await app.page.locator('input[type=file]').setInputFiles({ name: 'a.jpg', mimeType: 'image/jpeg', buffer });
  const preview = app.page.locator('img[src^="data:image/jp"], img[src^="blob:"]').first();
  const readColour = () =>
    preview.evaluate((picture: HTMLImageElement) => {
      const context = document.createElement('canvas').getContext('2d');
      context?.drawImage(picture, 0, 0);
      return context?.getImageData(9, 9, 1, 1).data.join();
    });
  await expect.poll(readColour).toBe('0,0,0,255');
});

it('keeps the text of a long screenshot readable', async () => {
  const app = visit.current;
  await createGroup(app);
  await app.press('Payment receipt');
  const source = await app.newProfile({ width: 1080, height: 7000 });
  const buffer = await source.page.screenshot();
  await app.page.locator('input[type=file]').setInputFiles({ name: 'a.png', mimeType: 'image/png', buffer });
  const readWidth = () =>
    app.page.locator('.UploadDocument img').evaluate((picture: HTMLImageElement) => picture.naturalWidth);
  await expect.poll(readWidth).toBeGreaterThan(500);
});

it('uploads a PDF even if the code of its preview doesn’t load', async () => {
  const app = visit.current;
  await app.page.route('**/PdfFirstPagePreview*', (route) => route.abort());
  await createGroup(app);
  await app.press('Payment receipt');
  const file = { name: 'invoice.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.7') };
  await app.page.locator('input[type=file]').setInputFiles(file);
  await app.sees('invoice.pdf');
  await app.press('Upload');
  await app.press('Next');
  await app.sees('Write the first message');
});

it("opens the bank and returns, even when the bank's URL loads slowly", async () => {
  const app = visit.current;
  await createGroup(app);
  await app.press('Bank transaction');
  await app.press('Banca del Sole');
  // Browsers don't allow popups this long after a click.
  await app.addFault({ path: '/mv-financial/financial/nordigen/buildLink', delay: 6000 });
  const [bank] = await Promise.all([app.page.waitForEvent('popup'), app.press('Link')]);
  await Promise.all([
    bank.waitForEvent('close'),
    bank.getByRole('button', { name: 'Allow', exact: true }).click(),
  ]);
  await app.press(/^Netflix International/);
  // A selected transaction hidden by the search isn't submitted.
  const search = app.page.getByRole('searchbox').last();
  await search.fill('nothing like it');
  await app.sees('No transaction found');
  expect(await app.page.getByRole('button', { name: 'Done' }).isDisabled()).toBe(true);
  await search.fill('');
  await app.press(/^Netflix International/);
  await app.press('Done');
  await app.press('Next');
  await app.sees('Write the first message');
});
