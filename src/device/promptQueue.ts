import { latestOnly } from '@/lib/latestOnly';
import { hasBackHandler } from './backHandlers';
import { hasUnsavedInput } from './unsavedInput';

/** Dialog, tour or browser prompt that opens without a click. */
export interface Prompt<Prepared = unknown> {
  /** Whether the prompt has a reason to open on the current page. If not, other prompts can open first. */
  isDue?: () => unknown;
  /**
   * Result of something the user has started, or a request by another user. Opens before all other prompts.
   */
  isExpected?: boolean;
  /**
   * Can wait for a later visit of the page. Opens only during a visit without other prompts, and not right
   * after a success, such as creating a group.
   */
  isOptional?: boolean;
  /**
   * Loads what the prompt needs, including the code of its dialog (`ModalStore.preload`). The prompt opens
   * only if the user is still on the same page afterwards, and hasn't opened anything else.
   */
  prepare?: () => Promise<Prepared>;
  /**
   * Opens the prompt. The next one waits for the returned promise. Return false if there was nothing to open
   * after all.
   */
  open(prepared: Prepared): unknown;
}

type QueuedPrompt = Prompt & {
  /** False once the user for whom the prompt was queued has signed out. */
  isCurrent: () => boolean;
};

/**
 * The screen has to be free at two checks in a row, so that no prompt opens between two clicks of the user.
 */
const CHECK_INTERVAL_MS = 500;

const queue = new Map<string, QueuedPrompt>();

const currentPage = () => window.location.pathname.replace(/\/$/, '');

const blockers: ((name: string) => boolean)[] = [hasBackHandler, hasUnsavedInput];

let timer: ReturnType<typeof setInterval> | undefined;
let wasScreenFree = false;
let isOpening = false;

/** Page where optional prompts are muted until the user leaves it. Its subpages are part of the visit. */
let mutedVisit: { page: string; wasVisited: boolean; isCurrent: () => boolean } | undefined;

const isOnPage = (page: string) => `${currentPage()}/`.startsWith(`${page}/`);
const isMuted = () => Boolean(mutedVisit?.isCurrent() && isOnPage(mutedVisit.page));

/**
 * Mutes optional prompts on a page until its next visit. Call this after a success that leads to the page,
 * such as creating a group.
 */
export function muteOptionalPrompts(page: string): void {
  mutedVisit = { page, wasVisited: isOnPage(page), isCurrent: latestOnly().start() };
}

/** Delays prompts as long as `isBusy` returns true for their name. */
export const blockPromptsWhile = (isBusy: (name: string) => boolean): unknown => blockers.push(isBusy);

/** Block that several callers can start. It lasts until all of them have ended it. */
function createBlock() {
  let count = 0;
  return {
    isOn: () => count > 0,
    begin: () => {
      count += 1;
      return () => {
        count -= 1;
      };
    },
  };
}

const errorBlock = createBlock();
/**
 * Call this when an error message opens. Only expected prompts open until the returned function is called.
 */
export const blockUnsolicitedPrompts = errorBlock.begin;

const startBlock = createBlock();
/**
 * Call this at the start of a session, so that more important prompts open before the optional ones. The
 * returned function ends the block.
 */
export const blockOptionalPrompts = startBlock.begin;

const isScreenFree = (name: string) => !blockers.some((isBusy) => isBusy(name));

const isDue = ({ isDue: check, isExpected, isOptional }: Prompt): boolean =>
  (isExpected || !errorBlock.isOn()) &&
  !(isOptional && (startBlock.isOn() || isMuted())) &&
  (!check || Boolean(check()));

const rankOf = ({ isExpected, isOptional }: Prompt): number => (isExpected ? 0 : isOptional ? 2 : 1);

async function openPrompt(name: string, prompt: QueuedPrompt): Promise<void> {
  isOpening = true;
  try {
    const page = currentPage();
    let prepared: unknown;
    if (prompt.prepare) {
      prepared = await prompt.prepare();
      const isWanted = queue.get(name) === prompt && prompt.isCurrent() && isDue(prompt);
      // Leaves the prompt in the queue if it can't open now.
      if (!isWanted || !isScreenFree(name) || currentPage() !== page) return;
    }
    queue.delete(name);
    const isShown = (await prompt.open(prepared)) !== false;
    if (isShown && isOnPage(page) && !isMuted()) muteOptionalPrompts(page);
  } catch (failure) {
    if (queue.get(name) === prompt) queue.delete(name);
    console.error('A queued prompt failed', failure);
  } finally {
    isOpening = false;
  }
}

window.addEventListener(
  'click',
  () => {
    // The dialog or page that the click opens may still be loading.
    wasScreenFree = false;
  },
  true,
);

/** Call this after each navigation: it ends the muting once the user has left the muted page. */
export function updateMutedPage(): void {
  if (mutedVisit && isOnPage(mutedVisit.page)) mutedVisit.wasVisited = true;
  else if (mutedVisit?.wasVisited) mutedVisit = undefined;
}

function openNext(): void {
  for (const [name, { isCurrent }] of queue) if (!isCurrent()) queue.delete(name);
  const unblockedPrompts = isOpening ? [] : [...queue].filter(([name]) => isScreenFree(name));
  const duePrompts = wasScreenFree ? unblockedPrompts.filter(([, prompt]) => isDue(prompt)) : [];
  const [nextPrompt] = duePrompts.sort(([, one], [, other]) => rankOf(one) - rankOf(other));
  wasScreenFree = unblockedPrompts.length > 0 && !nextPrompt;
  if (nextPrompt) void openPrompt(...nextPrompt);
  if (queue.size === 0) clearInterval(timer);
}

/**
 * Queues a prompt that opens without a click, until the screen is free:
 *
 *     useEffect(() => queuePrompt('welcome', { open: () => ModalStore.pending('welcome') }), []);
 *
 * It replaces a queued prompt of the same name, and is removed at sign-out. Returns a function that removes
 * it, for a screen that closes. Dialogs that respond to a click don't need the queue.
 */
export function queuePrompt<Prepared>(name: string, prompt: Prompt<Prepared>): () => void {
  const queuedPrompt: QueuedPrompt = { ...(prompt as Prompt), isCurrent: latestOnly().start() };
  if (queue.size === 0) wasScreenFree = false;
  queue.set(name, queuedPrompt);
  clearInterval(timer);
  timer = setInterval(openNext, CHECK_INTERVAL_MS);
  return () => {
    if (queue.get(name) === queuedPrompt) queue.delete(name);
  };
}
