import { failureKind, toResult } from './AppError';
import { forgetRetry, type Retry, retryOf } from './request';

const FIRST_PAUSE_MS = 5000;
const LONGEST_PAUSE_MS = 30_000;

interface Waiting {
  question: Retry;
  tell: () => void;
}

const waiting = new Set<Waiting>();
let pause = FIRST_PAUSE_MS;
let timer: ReturnType<typeof setTimeout> | undefined;

async function ask(one: Waiting) {
  const [failure] = await toResult(one.question());
  // A refusal counts too: the service is back, and the caller will get the refusal itself.
  const isAnswered = !failure || !['unanswered', 'busy'].includes(failureKind(failure));
  if (!isAnswered) return;
  forgetRetry(one.question);
  if (waiting.delete(one)) one.tell();
}

async function askAll() {
  clearTimeout(timer);
  const isOfUse = navigator.onLine && document.visibilityState !== 'hidden';
  if (isOfUse) await Promise.all([...waiting].map(ask));
  pause = Math.min(pause * 1.5, LONGEST_PAUSE_MS);
  plan();
}

function plan() {
  clearTimeout(timer);
  if (waiting.size > 0) timer = setTimeout(askAll, pause);
}

function askAtOnce() {
  pause = FIRST_PAUSE_MS;
  if (waiting.size > 0) void askAll();
}

window.addEventListener('online', askAtOnce);
document.addEventListener('visibilitychange', askAtOnce);

/**
 * Calls `tell` once the service behind a failed read request responds again, e.g. to reload missing content.
 * Without a failure, the last read request that got no response is retried. Returns a function to cancel.
 */
export function onServiceBack(failure: unknown, tell: () => void): () => void {
  const question = retryOf(failure);
  if (!question || (failure && !['unanswered', 'busy'].includes(failureKind(failure)))) return () => {};
  const one = { question, tell };
  if (waiting.size === 0) pause = FIRST_PAUSE_MS;
  waiting.add(one);
  if (waiting.size === 1) plan();
  return () => void waiting.delete(one);
}

type Load = () => Promise<unknown>;

function loadOne(load: Load): () => void {
  let isWanted = true;
  let stop = () => {};
  const run = async () => {
    const [failure, isThere] = await toResult(load());
    if (failure) console.warn(failure);
    if ((failure || isThere === false) && isWanted) stop = onServiceBack(failure, run);
  };
  void run();
  return () => {
    isWanted = false;
    stop();
  };
}

/**
 * Loads data that has no error message on screen. Loads that reject or return false are repeated once the
 * service responds again. Returns a function to cancel.
 */
export function loadWithRetry(...loads: readonly Load[]): () => void {
  const stops = loads.map(loadOne);
  return () => {
    for (const stop of stops) stop();
  };
}
