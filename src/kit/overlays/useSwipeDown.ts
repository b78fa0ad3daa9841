import { type RefObject, useEffect, useEffectEvent } from 'react';

/** Lets the user drag a sheet down. Loads the code for it with the first sheet, as guests rarely see one. */
export function useSwipeDown(sheet: RefObject<HTMLElement | null>, onRelease?: () => void): void {
  const release = useEffectEvent(() => onRelease?.());
  const isEnabled = onRelease !== undefined;

  useEffect(() => {
    const element = sheet.current;
    if (!element || !isEnabled) return undefined;
    let remove: (() => void) | undefined;
    let isClosed = false;
    import('./swipeDown')
      .then(({ addSwipeDown }) => {
        if (!isClosed) remove = addSwipeDown(element, release);
      })
      .catch(console.warn);
    return () => {
      isClosed = true;
      remove?.();
    };
  }, [sheet, isEnabled]);
}
