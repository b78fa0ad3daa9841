import { type ReactNode, useLayoutEffect, useReducer, useState } from 'react';
import { UNSAFE_createBrowserHistory as createBrowserHistory, NavigationType, Router } from 'react-router';
import { leavingPages } from '../leavingPages';

interface MicroFrontendRouterProps {
  /** The path below which the screens lie. */
  basename: string;
  children: ReactNode;
}

/**
 * The page has one address and two routers, the host's and this one. This one reads the address whenever it is drawn,
 * so it also knows where the host went; where it goes by itself, it tells the host as the browser tells of a step back.
 */
export function MicroFrontendRouter({ basename, children }: MicroFrontendRouterProps) {
  const [history] = useState(() => createBrowserHistory({ v5Compat: true }));
  const [navigator] = useState(() => leavingPages(history));
  const [, draw] = useReducer((count: number) => count + 1, 0);

  useLayoutEffect(
    () =>
      history.listen(({ action }) => {
        draw();
        if (action === NavigationType.Pop) return;
        window.dispatchEvent(new PopStateEvent('popstate', { state: window.history.state }));
      }),
    [history],
  );

  return (
    <Router
      basename={basename}
      location={history.location}
      navigationType={history.action}
      navigator={navigator}
    >
      {children}
    </Router>
  );
}
