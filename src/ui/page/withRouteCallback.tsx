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
    // Keeps the initial route, because a screen may change its own.
    const [route] = useState(() => NavigationStore.stripTrailingSlash(pathname));
    useEffect(() => {
      NavigationStore.set('callbacks', { ...NavigationStore.callbacks, [route]: callback });
    }, [route]);
    return <Screen {...props} />;
  };
}
