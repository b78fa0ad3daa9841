import { JobQueue } from '@/lib/JobQueue';

/** A browser that keeps nothing for a site refuses its tabs a common order, too: then the page keeps one of its own. */
const inPage = new Map<string, JobQueue>();

/** Runs what no two tabs may do at the same time. */
export async function withTabLock<Result>(name: string, act: () => Promise<Result>): Promise<Result> {
  let hasBegun = false;
  try {
    return await (navigator.locks.request(name, () => {
      hasBegun = true;
      return act();
    }) as Promise<Result>);
  } catch (failure) {
    if (hasBegun) throw failure;
  }
  const queue = inPage.get(name) ?? new JobQueue();
  inPage.set(name, queue);
  return queue.add(act);
}

/** Lets the other tabs know for how long this one is at something. A tab that is closed is at nothing any more. */
export function holdWhile(name: string, work: Promise<unknown>): void {
  withTabLock(name, () => work).catch(console.warn);
}

/** Settles once no tab is at it. */
export const whenReleased = (name: string): Promise<void> => withTabLock(name, async () => undefined);
