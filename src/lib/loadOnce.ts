const TIME_LIMIT = 20_000;

/**
 * Readies an outside service once, however many ask for it. A try that failed or takes too long is forgotten,
 * so the next one who asks starts anew.
 */
export function loadOnce(start: () => Promise<void>): () => Promise<void> {
  let readiness: Promise<void> | undefined;
  return () => {
    readiness ??= new Promise<void>((resolve, reject) => {
      setTimeout(reject, TIME_LIMIT, new Error('An outside service takes too long to start'));
      start().then(resolve, reject);
    }).catch((failure) => {
      readiness = undefined;
      throw failure;
    });
    return readiness;
  };
}
