import { isNative } from './platform';

type Tell = (isConnected: boolean) => void;

const load = () => import('@capacitor/network');

function followPhone(tell: Tell): () => void {
  const listener = load().then(({ Network }) =>
    Network.addListener('networkStatusChange', ({ connected }) => tell(connected)),
  );
  return () => void listener.then((handle) => handle.remove());
}

function followBrowser(tell: Tell): () => void {
  const tellNow = ({ type }: Event) => tell(type === 'online');
  window.addEventListener('online', tellNow);
  window.addEventListener('offline', tellNow);
  return () => {
    window.removeEventListener('online', tellNow);
    window.removeEventListener('offline', tellNow);
  };
}

const followers = new Set<Tell>();

/** Online status of the device. */
export const network = {
  /** Calls `tell` on each change. Returns a function that stops this. */
  follow(tell: Tell): () => void {
    followers.add(tell);
    const stop = isNative() ? followPhone(tell) : followBrowser(tell);
    return () => {
      followers.delete(tell);
      stop();
    };
  },

  /** Checks the status again and notifies all listeners, in case the last event was wrong. */
  async lookAgain(): Promise<void> {
    const isConnected = isNative() ? (await (await load()).Network.getStatus()).connected : navigator.onLine;
    for (const tell of followers) tell(isConnected);
  },
};
