import { JobQueue } from '@/lib/JobQueue';
import { WebpDecoder } from './WebpDecoder';
import { WebpPolyfill } from './WebpPolyfill';

/** One lossy and one lossless WebP image. */
const samples = [
  'data:image/webp;base64,UklGRiQAAABXRUJQVlA4IBgAAAAwAQCdASoCAAEAAQAcJaQAA3AA/v3AgAA=',
  'data:image/webp;base64,UklGRhgAAABXRUJQVlA4TAsAAAAvAQAAAAfQ//73v/+BiOh/AAA=',
];

const canShow = (url: string) =>
  new Promise<boolean>((resolve) => {
    const image = new Image();
    image.onload = () => resolve(true);
    image.onerror = () => resolve(false);
    image.src = url;
  });

const detectWebpSupport = async (): Promise<boolean> =>
  (await Promise.all(samples.map(canShow))).every(Boolean);

const queue = new JobQueue();
const polyfill = new WebpPolyfill(new WebpDecoder(), detectWebpSupport(), () => true);

/** Decodes one image at a time, because all use the same decoder and canvas. */
export const webpDecodeQueue = {
  decode: (image: HTMLImageElement): Promise<void> =>
    queue
      .add(() => polyfill.polyfillImage(image))
      .catch((failure) => console.error(`error polyfilling image ${image.src}`, failure)),
};
