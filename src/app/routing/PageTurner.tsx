import { type ReactNode, useDeferredValue } from 'react';
import { Route, Routes, useLocation, useNavigationType } from 'react-router';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { useKeptFocus } from './useKeptFocus';
import { useKeptPlace } from './useKeptPlace';
import './PageTurner.css';

/** Keeps a page on screen until the next one can be shown, and says meanwhile that it is on its way. */
export function PageTurner({ children }: { children: ReactNode }) {
  const location = useLocation();
  const shown = useDeferredValue(location);
  const way = useNavigationType();

  useKeptPlace(shown, way);
  useKeptFocus(shown, way);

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
