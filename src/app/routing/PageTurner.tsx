import { type ReactNode, useContext, useDeferredValue, useLayoutEffect } from 'react';
import { UNSAFE_LocationContext as LocationContext } from 'react-router';
import { startPageTransition } from '@/device/backHandlers';
import { LeavingContext } from '@/kit/page/LeavingContext';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { useKeptFocus } from './useKeptFocus';
import { useKeptPlace } from './useKeptPlace';
import './PageTurner.css';

/** Keeps the current page visible, with a loading bar, until the next page can be rendered. */
export function PageTurner({ children }: { children: ReactNode }) {
  const place = useContext(LocationContext);
  const shown = useDeferredValue(place);

  const isTurning = shown.location.pathname !== place.location.pathname;
  useLayoutEffect(() => (isTurning ? startPageTransition() : undefined), [isTurning]);

  useKeptPlace(shown.location, place.navigationType);
  useKeptFocus(shown.location, place.navigationType);

  return (
    <>
      {shown !== place && (
        <div className="PageTurner--waiting">
          <TopProgressBar />
        </div>
      )}
      <LeavingContext value={isTurning}>
        <LocationContext value={shown}>{children}</LocationContext>
      </LeavingContext>
    </>
  );
}
