/** Lets the other tabs know for how long this one is at something. A tab that is closed is at nothing any more. */
export function holdWhile(name: string, work: Promise<unknown>): void {
  navigator.locks?.request(name, () => work).catch(console.warn);
}

/** Settles once no tab is at it. */
export async function whenReleased(name: string): Promise<void> {
  await navigator.locks?.request(name, () => undefined);
}

/** Runs what no two tabs may do at the same time. */
export const oneTabAtATime = <Result>(name: string, act: () => Promise<Result>): Promise<Result> =>
  navigator.locks ? (navigator.locks.request(name, act) as Promise<Result>) : act();
