/** Long enough to collect the requests of all components that are mounted together. */
const DEFAULT_DELAY_MS = 200;

/**
 * Collects keys from several callers, and passes them to `run` together once no keys have been added for
 * `ms`.
 */
export function batch<Key>(
  run: (keys: Key[]) => unknown,
  ms = DEFAULT_DELAY_MS,
): (keys: readonly Key[]) => void {
  const pendingKeys = new Set<Key>();
  let timer: ReturnType<typeof setTimeout>;
  return (keys) => {
    for (const key of keys) pendingKeys.add(key);
    clearTimeout(timer);
    timer = setTimeout(() => {
      const batched = [...pendingKeys];
      pendingKeys.clear();
      if (batched.length > 0) run(batched);
    }, ms);
  };
}
