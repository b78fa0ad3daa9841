import { type ComponentType, useEffect, useState } from 'react';
import { useLocation } from 'react-router';
import { NavigationStore } from '@/stores/NavigationStore';

/** Wraps a screen so that `callback` runs when the user goes back from it or navigates elsewhere. */
export function withRouteCallback<Props extends object>(
  Screen: ComponentType<Props>,
  callback: () => unknown = () => undefined,
) {
  return function RouteCallback(props: Props) {
    const { pathname } = useLocation();
    // Keeps the initial route, because the screen may change the URL while it is open.
    const [route] = useState(() => NavigationStore.stripTrailingSlash(pathname));
    useEffect(() => {
      NavigationStore.set('callbacks', { ...NavigationStore.callbacks, [route]: callback });
    }, [route]);
    return <Screen {...props} />;
  };
}
