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
import { withEntryTracking } from '../withEntryTracking';
import type { HostProps } from './contract';

interface ComingScreen {
  preload?: () => Promise<unknown>;
  isLoaded?: () => boolean;
}

interface MicroFrontendRouterProps {
  /** The path below which the screens lie. */
  basename: string;
  /** A new one each time that the host has something to say, such as another address. */
  host: HostProps;
  /** The screen for an address of the page, if there is one. */
  screenAt: (location: { pathname: string }) => ComingScreen | undefined;
  children: ReactNode;
}

/** What changes on the page at "/v2/" leaves it there: the router calls it "/v2", which the host takes for another page. */
function atSameAddress(to: To): To {
  const { pathname } = window.location;
  return typeof to === 'object' && to.pathname === pathname.replace(/\/$/, '') ? { ...to, pathname } : to;
}

const isSamePlace = (one: Location, other: Location): boolean =>
  one.key === other.key && createPath(one) === createPath(other);

const keepingAddress = (navigator: Navigator): Navigator => ({
  ...navigator,
  replace: (to, ...state) => navigator.replace(atSameAddress(to), ...state),
});

/**
 * The page has one address and two routers, the host's and this one. Where this one goes by itself, it tells the host as the
 * browser tells of a step back. Of an address without a screen here, the host decides: it takes the page over, or has this
 * micro-frontend show it all the same. Nothing is built there, so that leads home.
 */
export function MicroFrontendRouter({ basename, host, screenAt, children }: MicroFrontendRouterProps) {
  const [history] = useState(() => createBrowserHistory({ v5Compat: true }));
  const [navigator] = useState(() => keepingAddress(withEntryTracking(history)));
  const [{ location, action }, setPlace] = useState({ location: history.location, action: history.action });

  /** The page before stays until the code of the next one is there. */
  const show = useCallback(
    (next: { location: Location; action: NavigationType }, { preload, isLoaded }: ComingScreen) => {
      const take = () =>
        isSamePlace(history.location, next.location) &&
        setPlace((known) => (isSamePlace(known.location, next.location) ? known : next));
      if (!preload || isLoaded?.()) take();
      else void preload().then(take, take);
    },
    [history],
  );

  useLayoutEffect(() => {
    let isTelling = false;
    return history.listen((place) => {
      if (isTelling) return;
      const screen = screenAt(place.location);
      if (screen) show(place, screen);
      if (place.action === NavigationType.Pop) return;
      isTelling = true;
      window.dispatchEvent(new PopStateEvent('popstate', { state: window.history.state }));
      isTelling = false;
    });
  }, [history, screenAt, show]);

  // Whenever the host has spoken.
  useLayoutEffect(() => {
    const { location: current, action: latest } = history;
    const screen = screenAt(current);
    if (screen) show({ location: current, action: latest }, screen);
    else if (host.isThere?.() ?? true) navigator.replace(`${settings.BASENAME}/`);
  }, [host, history, navigator, screenAt, show]);

  return (
    <Router basename={basename} location={location} navigationType={action} navigator={navigator}>
      {children}
    </Router>
  );
}
