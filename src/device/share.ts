import { isNative } from './platform';

interface Shared {
  title: string;
  text: string;
  url: string;
  /** Above the phone's own window. */
  dialogTitle?: string;
}

/** Whether the device has a window of its own for that. Browsers on a computer often have none. */
export const canShare = (): boolean => isNative() || 'share' in navigator;

/** Opens the device's own window from which something is sent on. Who closes it has changed their mind. */
export async function share(shared: Shared): Promise<void> {
  try {
    if (isNative()) {
      const { Share } = await import('@capacitor/share');
      await Share.share(shared);
    } else await navigator.share(shared);
  } catch (failure) {
    console.warn('Nothing was sent on', failure);
  }
}
