import { JobQueue } from '@/lib/JobQueue';

/** Queues that replace the browser's locks if site data is blocked. They only work within this page. */
const pageQueues = new Map<string, JobQueue>();

/** Runs `task` while no other tab runs anything under the same name. */
export async function withTabLock<Result>(name: string, task: () => Promise<Result>): Promise<Result> {
  let hasStarted = false;
  try {
    return await (navigator.locks.request(name, () => {
      hasStarted = true;
      return task();
    }) as Promise<Result>);
  } catch (failure) {
    if (hasStarted) throw failure;
  }
  const queue = pageQueues.get(name) ?? new JobQueue();
  pageQueues.set(name, queue);
  return queue.add(task);
}

/**
 * Holds a lock until `work` has settled, so that other tabs can wait for it. Closing the tab also releases
 * the lock.
 */
export function holdLockWhile(name: string, work: Promise<unknown>): void {
  withTabLock(name, () => work).catch(console.warn);
}

export const whenLockReleased = (name: string): Promise<void> => withTabLock(name, async () => undefined);
