import { type ComponentType, useEffect, useState } from 'react';
import { useLocation } from 'react-router';
import { NavigationStore } from '@/stores/NavigationStore';

/** Wraps a screen so that `callback` cleans up after it when the user goes back from it or jumps elsewhere. */
export function withRouteCallback<Props extends object>(
  Screen: ComponentType<Props>,
  callback: () => unknown = () => undefined,
) {
  return function RouteCallback(props: Props) {
    const { pathname } = useLocation();
    // A screen may change its own address, yet it is left from the one that opened it.
    const [route] = useState(() => NavigationStore.stripTrailingSlash(pathname));
    useEffect(() => {
      NavigationStore.set('callbacks', { ...NavigationStore.callbacks, [route]: callback });
    }, [route]);
    return <Screen {...props} />;
  };
}
