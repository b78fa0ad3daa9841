import { useLayoutEffect, useRef, useState } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: handlers of every kind
type Handlers = Record<string, (...given: any[]) => unknown>;

/**
 * Handlers that stay the same functions and do what the latest ones do: a memoised component that gets them isn't drawn anew
 * whenever its parent is.
 */
export function useStableHandlers<Own extends Handlers>(latest: Own): Own {
  const current = useRef(latest);
  useLayoutEffect(() => {
    current.current = latest;
  });
  const [steady] = useState(() => {
    const names = Object.keys(latest);
    return Object.fromEntries(
      names.map((name) => [name, (...given: unknown[]) => current.current[name]?.(...given)]),
    ) as Own;
  });
  return steady;
}
