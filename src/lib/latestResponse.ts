/**
 * Wraps a request that can be repeated while it is pending. Earlier callers then wait for the latest response
 * instead of getting a stale one. Only for requests without parameters, as all callers get the same response.
 */
export function latestResponse<Data>(request: () => Promise<Data>): () => Promise<Data> {
  let latestPromise: Promise<Data>;
  const waitForLatest = async (): Promise<Data> => {
    const promise = latestPromise;
    const response = await promise;
    return promise === latestPromise ? response : waitForLatest();
  };
  return () => {
    latestPromise = request();
    return waitForLatest();
  };
}
