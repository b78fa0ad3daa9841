import { isNative } from './platform';

const load = () => import('@capacitor/network');

/** Whether the device is online. */
export const network = {
  async isConnected(): Promise<boolean> {
    if (!isNative()) return navigator.onLine;
    const { Network } = await load();
    return (await Network.getStatus()).connected;
  },

  /** Gives the way to stop. */
  follow(tell: (isConnected: boolean) => void): () => void {
    if (isNative()) {
      const listener = load().then(({ Network }) =>
        Network.addListener('networkStatusChange', ({ connected }) => tell(connected)),
      );
      return () => void listener.then((handle) => handle.remove());
    }
    const tellNow = ({ type }: Event) => tell(type === 'online');
    window.addEventListener('online', tellNow);
    window.addEventListener('offline', tellNow);
    return () => {
      window.removeEventListener('online', tellNow);
      window.removeEventListener('offline', tellNow);
    };
  },
};
