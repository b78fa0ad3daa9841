import { failureKind, toResult } from './AppError';
import { forgetRetry, type Retry, retryOf } from './request';

const FIRST_PAUSE_MS = 5000;
const MAX_PAUSE_MS = 30_000;

interface PendingRetry {
  retry: Retry;
  callback: () => void;
}

const pendingRetries = new Set<PendingRetry>();
let pauseMs = FIRST_PAUSE_MS;
let timer: ReturnType<typeof setTimeout> | undefined;

async function retryOne(pendingRetry: PendingRetry) {
  const [failure] = await toResult(pendingRetry.retry());
  // A refusal also shows that the service is back.
  const isAnswered = !failure || !['unanswered', 'busy'].includes(failureKind(failure));
  if (!isAnswered) return;
  forgetRetry(pendingRetry.retry);
  if (pendingRetries.delete(pendingRetry)) pendingRetry.callback();
}

async function retryAll() {
  clearTimeout(timer);
  const canRetry = navigator.onLine && document.visibilityState !== 'hidden';
  if (canRetry) await Promise.all([...pendingRetries].map(retryOne));
  pauseMs = Math.min(pauseMs * 1.5, MAX_PAUSE_MS);
  schedule();
}

function schedule() {
  clearTimeout(timer);
  if (pendingRetries.size > 0) timer = setTimeout(retryAll, pauseMs);
}

function retryNow() {
  pauseMs = FIRST_PAUSE_MS;
  if (pendingRetries.size > 0) void retryAll();
}

window.addEventListener('online', retryNow);
document.addEventListener('visibilitychange', retryNow);

/**
 * Calls `callback` once the service behind a failed read request responds again, e.g. to reload missing
 * content. If `failure` is undefined, uses the last read request that got no response. Returns a function to
 * cancel.
 */
export function onServiceBack(failure: unknown, callback: () => void): () => void {
  const retry = retryOf(failure);
  if (!retry || (failure && !['unanswered', 'busy'].includes(failureKind(failure)))) return () => {};
  const pendingRetry = { retry, callback };
  if (pendingRetries.size === 0) pauseMs = FIRST_PAUSE_MS;
  pendingRetries.add(pendingRetry);
  if (pendingRetries.size === 1) schedule();
  return () => void pendingRetries.delete(pendingRetry);
}

type Load = () => Promise<unknown>;

function loadOne(load: Load): () => void {
  let isActive = true;
  let stop = () => {};
  const run = async () => {
    const [failure, result] = await toResult(load());
    if (failure) console.warn(failure);
    if ((failure || result === false) && isActive) stop = onServiceBack(failure, run);
  };
  void run();
  return () => {
    isActive = false;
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
