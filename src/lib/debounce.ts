import { type PromiseWithResolvers, withResolvers } from './withResolvers';

/** Runs once for all calls that follow each other within the time, with what the last one handed over. All wait for it. */
export function debounce<Args extends unknown[], Result>(
  run: (...args: Args) => Promise<Result>,
  ms: number,
): (...args: Args) => Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  let burst: PromiseWithResolvers<Result> | undefined;
  return (...args) => {
    clearTimeout(timer);
    const current = burst ?? withResolvers<Result>();
    burst = current;
    timer = setTimeout(() => {
      burst = undefined;
      run(...args).then(current.resolve, current.reject);
    }, ms);
    return current.promise;
  };
}
