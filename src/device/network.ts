import type { ConnectionStatus } from '@capacitor/network';
import { fetchNewestBuild } from './newBuild';
import { isNative } from './platform';

type Listener = (isConnected: boolean) => void;

const load = () => import('@capacitor/network');

/**
 * Android reports a network as not connected if Google's connection check is blocked there, although
 * everything else works.
 */
const hasNetwork = ({ connectionType }: ConnectionStatus): boolean => connectionType !== 'none';

function listenOnPhone(listener: Listener): () => void {
  const subscription = load().then(({ Network }) =>
    Network.addListener('networkStatusChange', (status) => listener(hasNetwork(status))),
  );
  return () => void subscription.then((handle) => handle.remove());
}

function listenInBrowser(listener: Listener): () => void {
  const notify = ({ type }: Event) => listener(type === 'online');
  window.addEventListener('online', notify);
  window.addEventListener('offline', notify);
  return () => {
    window.removeEventListener('online', notify);
    window.removeEventListener('offline', notify);
  };
}

const listeners = new Set<Listener>();

export const network = {
  /** Calls `listener` on each change. Returns a function that stops this. */
  subscribe(listener: Listener): () => void {
    listeners.add(listener);
    const stop = isNative() ? listenOnPhone(listener) : listenInBrowser(listener);
    return () => {
      listeners.delete(listener);
      stop();
    };
  },

  /** Checks the status again, and notifies all listeners if the device is online after all. */
  async recheck(): Promise<void> {
    const isConnected = isNative()
      ? hasNetwork(await (await load()).Network.getStatus())
      : // With some VPNs, Windows tells browsers that they are offline although they aren't.
        navigator.onLine || (await fetchNewestBuild());
    if (isConnected) for (const listener of listeners) listener(true);
  },
};
