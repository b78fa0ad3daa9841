/** What the parts of one screen ask for within this time goes out as one request. */
const GATHERING_MS = 200;

/** Collects what many ask for one by one, and hands it over together once nobody has asked for a moment. */
export function batch<Key>(
  take: (keys: Key[]) => unknown,
  ms = GATHERING_MS,
): (keys: readonly Key[]) => void {
  const waiting = new Set<Key>();
  let timer: ReturnType<typeof setTimeout>;
  return (keys) => {
    for (const key of keys) waiting.add(key);
    clearTimeout(timer);
    timer = setTimeout(() => {
      const gathered = [...waiting];
      waiting.clear();
      if (gathered.length > 0) take(gathered);
    }, ms);
  };
}
