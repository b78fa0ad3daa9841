import { useEffect } from 'react';
import { useLocation, useNavigationType } from 'react-router';
import { NavigationStore } from '@/stores/NavigationStore';
import { useRouterHandle } from '@/stores/useRouterHandle';
import { RemoteConfiguration } from '@/stores/user/RemoteConfiguration';
import { UserRecord } from '@/stores/user/UserRecord';
import { readPushedUrl, readStartUrl } from './start/readLinks';
import { consumeStartUrl } from './start/startUrl';

/** Publishes the router in `NavigationStore` and handles the query parameters of opened links. */
export function ParamsReader() {
  const navigator = useRouterHandle();
  const location = useLocation();
  const navigationType = useNavigationType();

  useEffect(() => {
    const previousRoute = NavigationStore.route;
    NavigationStore.set('navigator', navigator);
    NavigationStore.init();
    // Back navigation, by whatever means, runs the cleanup callback of the screen.
    if (navigationType === 'POP' && previousRoute !== NavigationStore.route)
      NavigationStore.callbacks[previousRoute]?.();
  }, [navigator, navigationType]);

  useEffect(() => {
    const startUrl = consumeStartUrl();
    if (!startUrl) return;
    NavigationStore.set('history', [NavigationStore.route]);
    void readStartUrl(startUrl);
  }, []);

  useEffect(() => {
    if (navigationType === 'PUSH') void readPushedUrl(location);
  }, [location, navigationType]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: reloads the settings on each navigation
  useEffect(() => {
    if (UserRecord.status.user !== 'SUCCESS') return;
    RemoteConfiguration.renewConfigurations();
  }, [location]);

  return null;
}
