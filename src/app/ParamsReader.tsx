import { useEffect } from 'react';
import { useLocation, useNavigationType } from 'react-router';
import { NavigationStore } from '@/stores/NavigationStore';
import { useRouterHandle } from '@/stores/useRouterHandle';
import { RemoteConfiguration } from '@/stores/user/RemoteConfiguration';
import { UserRecord } from '@/stores/user/UserRecord';
import { readPushedAddress, readStartAddress } from './start/readLinks';
import { consumeStartAddress } from './start/startAddress';

/** Publishes the router in `NavigationStore` and handles the query parameters of opened links. */
export function ParamsReader() {
  const navigator = useRouterHandle();
  const location = useLocation();
  const navigation = useNavigationType();

  useEffect(() => {
    const previousRoute = NavigationStore.route;
    NavigationStore.set('navigator', navigator);
    NavigationStore.init();
    // Back navigation, by whatever means, runs the cleanup callback of the screen.
    if (navigation === 'POP' && previousRoute !== NavigationStore.route)
      NavigationStore.callbacks[previousRoute]?.();
  }, [navigator, navigation]);

  useEffect(() => {
    const address = consumeStartAddress();
    if (!address) return;
    NavigationStore.set('history', [NavigationStore.route]);
    void readStartAddress(address);
  }, []);

  useEffect(() => {
    if (navigation === 'PUSH') void readPushedAddress(location);
  }, [location, navigation]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: reloads the settings on each navigation
  useEffect(() => {
    if (UserRecord.status.user !== 'SUCCESS') return;
    RemoteConfiguration.renewConfigurations();
  }, [location]);

  return null;
}
