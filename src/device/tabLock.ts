import { JobQueue } from '@/lib/JobQueue';

/** Queues that replace the browser's locks if site data is blocked. They only work within this page. */
const pageQueues = new Map<string, JobQueue>();

/**
 * Runs `task` while no other tab runs anything under the same name. `isHeld` returns false once the user has left
 * the page, which may be shown again later.
 */
export async function withTabLock<Result>(
  name: string,
  task: (isHeld: () => boolean) => Promise<Result>,
): Promise<Result> {
  const visit = new AbortController();
  const { signal } = visit;
  const run = () => task(() => !signal.aborted);
  let result: Promise<Result> | undefined;
  // Until version 26, Safari keeps the locks of pages in its back/forward cache: all other pages would wait.
  const leave = () => visit.abort();
  window.addEventListener('pagehide', leave);
  try {
    await navigator.locks.request(name, { signal }, () => {
      result = run();
      return Promise.race([result, new Promise((resolve) => signal.addEventListener('abort', resolve))]);
    });
  } catch {
    // The task has failed, or there is no lock.
  }
  if (!result) {
    const queue = pageQueues.get(name) ?? new JobQueue();
    pageQueues.set(name, queue);
    result = queue.add(run);
  }
  return result.finally(() => window.removeEventListener('pagehide', leave));
}

/**
 * Holds a lock until `work` has settled, so that other tabs can wait for it. Closing the tab also releases
 * the lock.
 */
export function holdLockWhile(name: string, work: Promise<unknown>): void {
  withTabLock(name, () => work).catch(console.warn);
}

export const whenLockReleased = (name: string): Promise<void> => withTabLock(name, async () => undefined);
