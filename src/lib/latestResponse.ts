/**
 * Wraps a request that can be repeated while it is pending. Earlier callers then wait for the latest response
 * instead of getting a stale one. Only for requests without parameters, as all callers get the same response.
 */
export function latestResponse<Reply>(request: () => Promise<Reply>): () => Promise<Reply> {
  let newest: Promise<Reply>;
  const waitForNewest = async (): Promise<Reply> => {
    const current = newest;
    const reply = await current;
    return current === newest ? reply : waitForNewest();
  };
  return () => {
    newest = request();
    return waitForNewest();
  };
}
