import { isNative } from './platform';

interface Shared {
  title: string;
  text: string;
  url: string;
  dialogTitle?: string;
}

/** False in many desktop browsers. */
export const canShare = (): boolean => isNative() || 'share' in navigator;

/** Opens the device's share dialog. Cancelling it is not an error. */
export async function share(shared: Shared): Promise<void> {
  try {
    if (isNative()) {
      const { Share } = await import('@capacitor/share');
      await Share.share(shared);
    } else await navigator.share(shared);
  } catch (failure) {
    console.warn('Sharing failed', failure);
  }
}
