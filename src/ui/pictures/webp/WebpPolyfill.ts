import type { WebpDecoder } from './WebpDecoder';

class WebpPolyfillError extends Error {
  override name = 'WebpPolyfillError';
}

const reasonOf = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure));

const nextFrame = () => new Promise(requestAnimationFrame);

async function loadBinaryData(url: string): Promise<Uint8Array<ArrayBuffer>> {
  const response = await fetch(url, { headers: { 'X-Requested-With': 'xhr' } }).catch(() => undefined);
  if (response?.status !== 200)
    throw new Error(`failed to load binary data, code "${response?.status ?? 0}" from "${url}"`);
  return new Uint8Array(await response.arrayBuffer());
}

/** Replaces WebP images with decoded ones, for web views without WebP support. */
export class WebpPolyfill {
  /** Data URLs of decoded images, by original URL. */
  readonly cache = new Map<string, string>();

  constructor(
    readonly webp: Pick<WebpDecoder, 'setCanvas' | 'webpToSdl'>,
    readonly webpSupport: Promise<boolean>,
    readonly detectWebpImage = (image: HTMLImageElement) => /\.webp/i.test(image.src),
  ) {}

  /** Returns the image as a data URL. */
  async decode(bytes: Uint8Array<ArrayBuffer>): Promise<string> {
    try {
      await nextFrame();
      const canvas = document.createElement('canvas');
      this.webp.setCanvas(canvas);
      await this.webp.webpToSdl(bytes);
      return canvas.toDataURL();
    } catch (failure) {
      throw new WebpPolyfillError(`failed to decode webp image: ${reasonOf(failure)}`);
    }
  }

  async polyfillImage(image: HTMLImageElement): Promise<void> {
    if ((await this.webpSupport) || !this.detectWebpImage(image)) return;
    const url = image.src;
    try {
      const dataUrl = this.cache.get(url) ?? (await this.decode(await loadBinaryData(url)));
      this.cache.set(url, dataUrl);
      // The source may have changed during the download.
      if (image.src === url) image.src = dataUrl;
    } catch (failure) {
      throw new WebpPolyfillError(`failed to polyfill image "${url}": ${reasonOf(failure)}`);
    }
  }

  /** Decodes all images of a page in sequence. Stops at the first failure. */
  async polyfillDocument({ document: page = document } = {}): Promise<null | undefined> {
    if (await this.webpSupport) return null;
    for (const image of page.querySelectorAll('img')) {
      const url = image.src;
      await this.polyfillImage(image).catch((failure: unknown) => {
        throw new WebpPolyfillError(`webp image polyfill failed for url "${url}": ${failure}`);
      });
    }
    return undefined;
  }
}
