import { beforeEach, expect, it, vi } from 'vitest';
import { WebpPolyfill } from './WebpPolyfill';

const photoUrl = 'https://pictures.test/ann.webp';
const decoder = { setCanvas: vi.fn(), webpToSdl: vi.fn(async () => {}) };
const fetchMock = vi.fn<typeof fetch>();

function createImage(url: string) {
  const image = document.createElement('img');
  image.src = url;
  return image;
}

beforeEach(() => {
  vi.stubGlobal('fetch', fetchMock);
  fetchMock.mockReset().mockImplementation(async () => new Response(new Uint8Array([1, 2])));
  vi.spyOn(HTMLCanvasElement.prototype, 'toDataURL').mockReturnValue('data:image/png;base64,QQ==');
});

it('decodes an image once for all elements that show it', async () => {
  const polyfill = new WebpPolyfill(decoder, Promise.resolve(false));
  const images = [
    createImage(photoUrl),
    createImage(photoUrl),
    createImage('https://pictures.test/logo.png'),
  ];
  for (const image of images) await polyfill.polyfillImage(image);
  expect(images.map((image) => image.src)).toEqual([
    'data:image/png;base64,QQ==',
    'data:image/png;base64,QQ==',
    'https://pictures.test/logo.png',
  ]);
  expect(fetchMock.mock.calls).toEqual([[photoUrl, { headers: { 'X-Requested-With': 'xhr' } }]]);
});

it("keeps the new image if the element's source has changed meanwhile", async () => {
  const image = createImage(photoUrl);
  const done = new WebpPolyfill(decoder, Promise.resolve(false)).polyfillImage(image);
  await vi.waitFor(() => expect(fetchMock).toHaveBeenCalled());
  image.src = 'https://pictures.test/bob.webp';
  await done;
  expect(image.src).toBe('https://pictures.test/bob.webp');
});

it('downloads nothing if the web view supports WebP', async () => {
  await new WebpPolyfill(decoder, Promise.resolve(true)).polyfillImage(createImage(photoUrl));
  expect(fetchMock).not.toHaveBeenCalled();
});

it('reports the failed image and the reason', async () => {
  fetchMock.mockResolvedValue(new Response('', { status: 404 }));
  const result = new WebpPolyfill(decoder, Promise.resolve(false)).polyfillImage(createImage(photoUrl));
  await expect(result).rejects.toThrow(
    `failed to polyfill image "${photoUrl}": failed to load binary data, code "404" from "${photoUrl}"`,
  );
});

it('decodes the images of a document in order, until the first failure', async () => {
  const page = document.implementation.createHTMLDocument();
  const images = ['ann', 'bob', 'cleo'].map((name) => createImage(`https://pictures.test/${name}.webp`));
  page.body.append(...images);
  fetchMock.mockImplementation(async (url) =>
    String(url).includes('bob') ? new Response('', { status: 404 }) : new Response(new Uint8Array([1])),
  );
  const polyfill = new WebpPolyfill(decoder, Promise.resolve(false));
  await expect(polyfill.polyfillDocument({ document: page })).rejects.toThrow(
    'https://pictures.test/bob.webp',
  );
  expect(images.map(({ src }) => src.startsWith('data:'))).toEqual([true, false, false]);
});
