import { whenIdle } from './whenIdle';
import { withTimeout } from './withTimeout';

/** Limits the delay of background requests when a service is slow. */
const TIMEOUT_MS = 6000;

let resolveShown: () => void;
const shown = new Promise<void>((resolve) => {
  resolveShown = resolve;
});

const pending = new Set<Promise<unknown>>();

function isInView(picture: HTMLImageElement): boolean {
  const { left, top, width } = picture.getBoundingClientRect();
  return width > 0 && left < window.innerWidth && top < window.innerHeight;
}

async function untilLoaded(): Promise<void> {
  await whenIdle();
  while (pending.size > 0) await Promise.allSettled([...pending]);
  await whenIdle();
  await Promise.allSettled(
    [...document.querySelectorAll('img')].filter(isInView).map((picture) => picture.decode?.()),
  );
}

const loaded = shown.then(() => withTimeout(untilLoaded(), TIMEOUT_MS));
let isLoaded = false;
void loaded.then(() => {
  isLoaded = true;
});

/** Defers background requests until the first screen has loaded, so that they don't compete for bandwidth. */
export const firstScreen = {
  markReady: () => resolveShown(),

  get isLoaded(): boolean {
    return isLoaded;
  },

  /** Adds a request that the first screen needs. Ignored once that screen has loaded. */
  track(request: Promise<unknown>): void {
    if (isLoaded) return;
    pending.add(request);
    const remove = () => pending.delete(request);
    request.then(remove, remove);
  },

  whenReady: (): Promise<unknown> => loaded.then(whenIdle),
};
