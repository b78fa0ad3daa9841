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

/** Whether the device is online. */
export const network = {
  /** Gives the way to stop. */
  follow(tell: Tell): () => void {
    followers.add(tell);
    const stop = isNative() ? followPhone(tell) : followBrowser(tell);
    return () => {
      followers.delete(tell);
      stop();
    };
  },

  /** For whoever doubts what the device said last: asks it anew, and tells all who follow. */
  async lookAgain(): Promise<void> {
    const isConnected = isNative() ? (await (await load()).Network.getStatus()).connected : navigator.onLine;
    for (const tell of followers) tell(isConnected);
  },
};
