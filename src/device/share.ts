import { hasShell } from './platform';

interface Shared {
  title: string;
  text: string;
  url: string;
}

/** Opens the device's own window from which something is sent on. Who closes it has changed their mind. */
export async function share(shared: Shared): Promise<void> {
  try {
    if (hasShell()) {
      const { Share } = await import('@capacitor/share');
      await Share.share(shared);
    } else await navigator.share(shared);
  } catch (failure) {
    console.warn('Nothing was sent on', failure);
  }
}
