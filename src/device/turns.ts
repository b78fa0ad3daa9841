import { latestOnly } from '@/lib/latestOnly';
import { hasBackStep } from './backSteps';
import { hasTypedWords } from './typedWords';

/** Something that opens by itself: a dialog, a tour, or a question of the browser. */
export interface Prompt {
  /** Whether there is still something to ask or to tell here. One that isn't due lets others pass. */
  isDue?: () => unknown;
  /** The next one waits for the end of it, and then for the screen. */
  open: () => unknown;
}

/** The screen has to be free for two looks in a row: nobody is in the middle of a press. */
const LOOK_MS = 500;

/** Each with whether the user is still here for whom it waits. */
const line = new Map<string, Prompt & { isCurrent: () => boolean }>();

/** On the way to a payment, to the own money or to help, nobody is asked anything else. */
const isOnWay = () =>
  /\/(checkout|safety|payment)\/?$|^\/(payout|verification|withdraw|faqs)\b/.test(window.location.pathname);

const holds: (() => boolean)[] = [hasBackStep, hasTypedWords, isOnWay];

let timer: ReturnType<typeof setInterval> | undefined;
let wasFree = false;
let isOpening = false;

/** Nothing opens by itself while `isBusy` says so. */
export function holdTurns(isBusy: () => boolean): void {
  holds.push(isBusy);
}

async function open(prompt: Prompt): Promise<void> {
  isOpening = true;
  try {
    await prompt.open();
  } catch (failure) {
    console.error('What was to open by itself has failed', failure);
  }
  isOpening = false;
}

function look(): void {
  for (const [name, { isCurrent }] of line) if (!isCurrent()) line.delete(name);
  const isFree = !isOpening && !holds.some((isBusy) => isBusy());
  const next = isFree && wasFree ? [...line].find(([, { isDue }]) => !isDue || isDue()) : undefined;
  wasFree = isFree && !next;
  if (next) {
    const [name, prompt] = next;
    line.delete(name);
    void open(prompt);
  }
  if (line.size === 0) clearInterval(timer);
}

/**
 * Whatever opens by itself waits here in one line until the screen is free:
 *
 *     useEffect(() => waitForTurn('welcome', { open: () => ModalStore.pending('welcome') }), []);
 *
 * Of two with one name only the later waits, and none for somebody who has signed out. The answer leaves the line, as a
 * screen does that closes. What answers a press opens at once, without a turn.
 */
export function waitForTurn(name: string, prompt: Prompt): () => void {
  const turn = { ...prompt, isCurrent: latestOnly().start() };
  if (line.size === 0) wasFree = false;
  line.set(name, turn);
  clearInterval(timer);
  timer = setInterval(look, LOOK_MS);
  return () => {
    if (line.get(name) === turn) line.delete(name);
  };
}
