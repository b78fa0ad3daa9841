export type InTurn = <T>(task: () => Promise<T>) => Promise<T>;

/** Runs tasks one after another, in the order in which they came. One that fails holds up none. */
export function createQueue(): InTurn {
  let last: Promise<unknown> = Promise.resolve();
  return (task) => {
    const result = last.then(task);
    last = result.catch(() => undefined);
    return result;
  };
}
