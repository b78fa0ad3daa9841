import { whenIdle } from './whenIdle';
import { withTimeout } from './withTimeout';

/** Limits the delay of background requests when a service is slow. */
const TIMEOUT_MS = 6000;

let resolveScreenReady: () => void;
const screenReady = new Promise<void>((resolve) => {
  resolveScreenReady = resolve;
});

const pendingRequests = new Set<Promise<unknown>>();

function isInView(picture: HTMLImageElement): boolean {
  const { left, top, width } = picture.getBoundingClientRect();
  return width > 0 && left < window.innerWidth && top < window.innerHeight;
}

async function waitUntilLoaded(): Promise<void> {
  await whenIdle();
  while (pendingRequests.size > 0) await Promise.allSettled([...pendingRequests]);
  await whenIdle();
  await Promise.allSettled(
    [...document.querySelectorAll('img')].filter(isInView).map((picture) => picture.decode?.()),
  );
}

const screenLoaded = screenReady.then(() => withTimeout(waitUntilLoaded(), TIMEOUT_MS));
let isLoaded = false;
void screenLoaded.then(() => {
  isLoaded = true;
});

/** Defers background requests until the first screen has loaded, so that they don't compete for bandwidth. */
export const firstScreen = {
  markReady: () => resolveScreenReady(),

  get isLoaded(): boolean {
    return isLoaded;
  },

  /** Adds a request that the first screen needs. Ignored once that screen has loaded. */
  track(request: Promise<unknown>): void {
    if (isLoaded) return;
    pendingRequests.add(request);
    const remove = () => pendingRequests.delete(request);
    request.then(remove, remove);
  },

  whenReady: (): Promise<unknown> => screenLoaded.then(whenIdle),
};
