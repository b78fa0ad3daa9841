interface Resource<Result> {
  /** Gives the result, raises the failure, or suspends the screen until there is either. */
  read: () => Result;
}

/** Offered to features. */
export function wrapPromise<Result>(promise: Promise<Result>): Resource<Result> {
  let read = (): Result => {
    throw settled;
  };
  const settled = promise.then(
    (result) => {
      read = () => result;
    },
    (failure: unknown) => {
      read = () => {
        throw failure;
      };
    },
  );
  return { read: () => read() };
}
