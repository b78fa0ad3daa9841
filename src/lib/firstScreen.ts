import { whenIdle } from './whenIdle';
import { withTimeout } from './withTimeout';

/** A service that keeps silent holds up nothing else. */
const PATIENCE_MS = 6000;

let tell: () => void;
const shown = new Promise<void>((resolve) => {
  tell = resolve;
});

/** What was asked for so far and isn't answered. */
const awaited = new Set<Promise<unknown>>();

function isInView(picture: HTMLImageElement): boolean {
  const { left, top, width } = picture.getBoundingClientRect();
  return width > 0 && left < window.innerWidth && top < window.innerHeight;
}

/** The screen is there, but what it shows is still on its way. */
async function untilFilled(): Promise<void> {
  await whenIdle();
  while (awaited.size > 0) await Promise.allSettled([...awaited]);
  await whenIdle();
  await Promise.allSettled(
    [...document.querySelectorAll('img')].filter(isInView).map((picture) => picture.decode?.()),
  );
}

const filled = shown.then(() => withTimeout(untilFilled(), PATIENCE_MS));
let isFilled = false;
void filled.then(() => {
  isFilled = true;
});

/** The start has the network for itself: what nobody waits for comes once the first screen can be used. */
export const firstScreen = {
  markReady: () => tell(),

  get isLoaded(): boolean {
    return isFilled;
  },

  /** Says that something was asked for. What comes later than the first screen doesn't count. */
  track(answer: Promise<unknown>): void {
    if (isFilled) return;
    awaited.add(answer);
    const drop = () => awaited.delete(answer);
    answer.then(drop, drop);
  },

  whenReady: (): Promise<unknown> => filled.then(whenIdle),
};
