import { useLayoutEffect, useRef, useState } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: handlers may have any parameters
type Handlers = Record<string, (...args: any[]) => unknown>;

/**
 * Returns functions that never change but call the latest handlers, so that memoised components don't
 * re-render.
 */
export function useStableHandlers<SpecificHandlers extends Handlers>(
  handlers: SpecificHandlers,
): SpecificHandlers {
  const latestHandlers = useRef(handlers);
  useLayoutEffect(() => {
    latestHandlers.current = handlers;
  });
  const [stableHandlers] = useState(() => {
    const names = Object.keys(handlers);
    return Object.fromEntries(
      names.map((name) => [name, (...args: unknown[]) => latestHandlers.current[name]?.(...args)]),
    ) as SpecificHandlers;
  });
  return stableHandlers;
}
