interface Resource<Result> {
  /** Returns the result, throws the error, or suspends while the promise is pending. */
  read: () => Result;
}

/** Offered to features: makes a promise readable during a render. */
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
