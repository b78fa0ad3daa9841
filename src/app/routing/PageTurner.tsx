import { type ReactNode, useContext, useDeferredValue, useLayoutEffect } from 'react';
import { UNSAFE_LocationContext as LocationContext } from 'react-router';
import { startPageTransition } from '@/device/backHandlers';
import { LeavingContext } from '@/kit/page/LeavingContext';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { useFocusRestoration } from './useFocusRestoration';
import { useScrollRestoration } from './useScrollRestoration';

/** Keeps the current page visible, with a loading bar, until the next page can be rendered. */
export function PageTurner({ children }: { children: ReactNode }) {
  const currentContext = useContext(LocationContext);
  const renderedContext = useDeferredValue(currentContext);

  const isNavigating = renderedContext.location.pathname !== currentContext.location.pathname;
  useLayoutEffect(() => (isNavigating ? startPageTransition() : undefined), [isNavigating]);

  useScrollRestoration(renderedContext.location, currentContext.navigationType);
  useFocusRestoration(renderedContext.location, currentContext.navigationType);

  return (
    <>
      {renderedContext !== currentContext && <TopProgressBar isFixed />}
      <LeavingContext value={isNavigating}>
        <LocationContext value={renderedContext}>{children}</LocationContext>
      </LeavingContext>
    </>
  );
}
