const TIMEOUT_MS = 20_000;

/**
 * Loads a third-party service once; concurrent callers share the promise. After a failure or timeout, the
 * next call tries again.
 */
export function loadOnce(start: () => Promise<void>): () => Promise<void> {
  let loading: Promise<void> | undefined;
  return () => {
    loading ??= new Promise<void>((resolve, reject) => {
      setTimeout(reject, TIMEOUT_MS, new Error('Script timed out'));
      start().then(resolve, reject);
    }).catch((failure) => {
      loading = undefined;
      throw failure;
    });
    return loading;
  };
}
