import { type ReactNode, useDeferredValue, useEffect, useRef } from 'react';
import { Route, Routes, useLocation, useNavigationType } from 'react-router';
import { focusPage } from '@/kit/focusPage';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { useKeptPlace } from './useKeptPlace';
import './PageTurner.css';

/** Keeps a page on screen until the next one can be shown, and says meanwhile that it is on its way. */
export function PageTurner({ children }: { children: ReactNode }) {
  const location = useLocation();
  const shown = useDeferredValue(location);
  const way = useNavigationType();

  useKeptPlace(shown, way);

  // What was pressed may have gone with its page. The first page leaves the keyboard at the top of the window.
  const focusedFor = useRef(shown.pathname);
  useEffect(() => {
    const isTurned = focusedFor.current !== shown.pathname && way !== 'REPLACE';
    focusedFor.current = shown.pathname;
    if (isTurned && document.activeElement === document.body) focusPage();
  }, [shown.pathname, way]);

  return (
    <>
      {shown !== location && (
        <div className="PageTurner--waiting">
          <TopProgressBar />
        </div>
      )}
      <Routes location={shown}>
        <Route path="*" element={children} />
      </Routes>
    </>
  );
}
