import { type PromiseWithResolvers, withResolvers } from './withResolvers';

/**
 * Debounces an asynchronous function: calls less than `ms` apart become one call with the last arguments, and
 * all callers get its result.
 */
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
