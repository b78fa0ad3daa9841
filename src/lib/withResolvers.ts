export interface PromiseWithResolvers<Result> {
  promise: Promise<Result>;
  resolve: (result: Result) => void;
  reject: (reason: unknown) => void;
}

/** `Promise.withResolvers()` for browsers that lack it. */
export function withResolvers<Result>(): PromiseWithResolvers<Result> {
  let resolve: PromiseWithResolvers<Result>['resolve'] = () => {};
  let reject: PromiseWithResolvers<Result>['reject'] = () => {};
  const promise = new Promise<Result>((...settlers) => {
    [resolve, reject] = settlers;
  });
  return { promise, resolve, reject };
}
