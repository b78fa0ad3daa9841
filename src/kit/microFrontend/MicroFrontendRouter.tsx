import { type ReactNode, useLayoutEffect, useState } from 'react';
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
import { leavingPages } from '../leavingPages';
import type { HostProps } from './contract';

interface MicroFrontendRouterProps {
  /** The path below which the screens lie. */
  basename: string;
  /** A new one each time that the host has something to say, such as another address. */
  host: HostProps;
  /** Whether there is a screen for an address of the page. */
  hasScreen: (location: { pathname: string }) => boolean;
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
export function MicroFrontendRouter({ basename, host, hasScreen, children }: MicroFrontendRouterProps) {
  const [history] = useState(() => createBrowserHistory({ v5Compat: true }));
  const [navigator] = useState(() => keepingAddress(leavingPages(history)));
  const [{ location, action }, setPlace] = useState({ location: history.location, action: history.action });

  useLayoutEffect(() => {
    let isTelling = false;
    return history.listen((place) => {
      if (isTelling) return;
      if (hasScreen(place.location)) setPlace(place);
      if (place.action === NavigationType.Pop) return;
      isTelling = true;
      window.dispatchEvent(new PopStateEvent('popstate', { state: window.history.state }));
      isTelling = false;
    });
  }, [history, hasScreen]);

  // Whenever the host has spoken.
  useLayoutEffect(() => {
    const { location: current, action: latest } = history;
    if (hasScreen(current)) {
      setPlace((known) =>
        isSamePlace(known.location, current) ? known : { location: current, action: latest },
      );
    } else if (host.isThere?.() ?? true) navigator.replace(settings.BASENAME || '/');
  }, [host, history, navigator, hasScreen]);

  return (
    <Router basename={basename} location={location} navigationType={action} navigator={navigator}>
      {children}
    </Router>
  );
}
