import { type ReactNode, useContext, useDeferredValue, useLayoutEffect } from 'react';
import { UNSAFE_LocationContext as LocationContext } from 'react-router';
import { startPageTransition } from '@/device/backHandlers';
import { LeavingContext } from '@/kit/page/LeavingContext';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { useFocusRestoration } from './useFocusRestoration';
import { useScrollRestoration } from './useScrollRestoration';
import './PageTurner.css';

/** Keeps the current page visible, with a loading bar, until the next page can be rendered. */
export function PageTurner({ children }: { children: ReactNode }) {
  const current = useContext(LocationContext);
  const shown = useDeferredValue(current);

  const isNavigating = shown.location.pathname !== current.location.pathname;
  useLayoutEffect(() => (isNavigating ? startPageTransition() : undefined), [isNavigating]);

  useScrollRestoration(shown.location, current.navigationType);
  useFocusRestoration(shown.location, current.navigationType);

  return (
    <>
      {shown !== current && (
        <div className="PageTurner--waiting">
          <TopProgressBar />
        </div>
      )}
      <LeavingContext value={isNavigating}>
        <LocationContext value={shown}>{children}</LocationContext>
      </LeavingContext>
    </>
  );
}
