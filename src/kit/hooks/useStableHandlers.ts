import { useLayoutEffect, useRef, useState } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: handlers may have any parameters
type Handlers = Record<string, (...args: any[]) => unknown>;

/**
 * Returns functions that never change but call the latest handlers, so that memoised components don't
 * re-render.
 */
export function useStableHandlers<Own extends Handlers>(latest: Own): Own {
  const current = useRef(latest);
  useLayoutEffect(() => {
    current.current = latest;
  });
  const [stable] = useState(() => {
    const names = Object.keys(latest);
    return Object.fromEntries(
      names.map((name) => [name, (...args: unknown[]) => current.current[name]?.(...args)]),
    ) as Own;
  });
  return stable;
}
