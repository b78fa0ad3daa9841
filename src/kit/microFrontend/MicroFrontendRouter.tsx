import { type ReactNode, useCallback, useLayoutEffect, useState } from 'react';
import {
  UNSAFE_createBrowserHistory as createBrowserHistory,
  createPath,
  type Location,
  NavigationType,
  type Navigator,
  Router,
  type To,
} from 'react-router';
import { settings } from '@/services/settings';
import { WaitingBar } from '../page/WaitingBar';
import { withEntryTracking } from '../withEntryTracking';
import type { HostProps } from './contract';

interface LoadableScreen {
  preload?: () => Promise<unknown>;
  isLoaded?: () => boolean;
}

interface MicroFrontendRouterProps {
  basename: string;
  /** A new object after each update by the host, such as a navigation. */
  host: HostProps;
  screenAt: (location: { pathname: string }) => LoadableScreen | undefined;
  children: ReactNode;
}

/**
 * Keeps the trailing slash when the router updates the entry of "/v2/". The host treats "/v2" as another
 * page.
 */
function keepTrailingSlash(to: To): To {
  const { pathname } = window.location;
  return typeof to === 'object' && to.pathname === pathname.replace(/\/$/, '') ? { ...to, pathname } : to;
}

const isSameLocation = (first: Location, second: Location): boolean =>
  first.key === second.key && createPath(first) === createPath(second);

const slashKeepingNavigator = (navigator: Navigator): Navigator => ({
  ...navigator,
  replace: (to, ...state) => navigator.replace(keepTrailingSlash(to), ...state),
});

/**
 * Router of a micro-frontend. Notifies the host's router of each navigation by a `popstate` event. For a path
 * that has no screen in this micro-frontend, the host shows a page of the main app. If there is none either,
 * the host updates the micro-frontend, which then redirects to the home page.
 */
export function MicroFrontendRouter({ basename, host, screenAt, children }: MicroFrontendRouterProps) {
  const [history] = useState(() => createBrowserHistory({ v5Compat: true }));
  const [navigator] = useState(() => slashKeepingNavigator(withEntryTracking(history)));
  const [{ location, action }, setNavigation] = useState({
    location: history.location,
    action: history.action,
  });

  const [isWaiting, setWaiting] = useState(false);

  /** Keeps the previous screen, with a loading bar, until the code of the next one has loaded. */
  const showScreen = useCallback(
    (next: { location: Location; action: NavigationType }, { preload, isLoaded }: LoadableScreen) => {
      const apply = () => {
        if (!isSameLocation(history.location, next.location)) return;
        setWaiting(false);
        setNavigation((current) => (isSameLocation(current.location, next.location) ? current : next));
      };
      if (!preload || isLoaded?.()) return apply();
      setWaiting(true);
      preload().then(apply, apply);
    },
    [history],
  );

  useLayoutEffect(() => {
    let isNotifying = false;
    return history.listen((nextLocation) => {
      if (isNotifying) return;
      const screen = screenAt(nextLocation.location);
      if (screen) showScreen(nextLocation, screen);
      if (nextLocation.action === NavigationType.Pop) return;
      isNotifying = true;
      window.dispatchEvent(new PopStateEvent('popstate', { state: window.history.state }));
      isNotifying = false;
    });
  }, [history, screenAt, showScreen]);

  // Runs after each update by the host. Doesn't redirect if the user has navigated on since then.
  useLayoutEffect(() => {
    const { location: currentLocation, action: currentAction } = history;
    const screen = screenAt(currentLocation);
    if (screen) showScreen({ location: currentLocation, action: currentAction }, screen);
    else if (host.isCurrent?.() ?? true) navigator.replace(`${settings.BASENAME}/`);
  }, [host, history, navigator, screenAt, showScreen]);

  return (
    <Router basename={basename} location={location} navigationType={action} navigator={navigator}>
      {isWaiting && <WaitingBar />}
      {children}
    </Router>
  );
}
