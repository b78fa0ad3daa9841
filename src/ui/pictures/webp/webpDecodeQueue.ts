import { JobQueue } from '@/lib/JobQueue';
import { detectWebpSupport } from './detectWebpSupport';
import { WebpDecoder } from './WebpDecoder';
import { WebpPolyfill } from './WebpPolyfill';

const queue = new JobQueue();
const polyfill = new WebpPolyfill(new WebpDecoder(), detectWebpSupport(), () => true);

/** Decodes pictures one at a time: the one decoder paints on one canvas. */
export const webpDecodeQueue = {
  decode: (image: HTMLImageElement): Promise<void> =>
    queue
      .add(() => polyfill.polyfillImage(image))
      .catch((failure) => console.error(`error polyfilling image ${image.src}`, failure)),
};
