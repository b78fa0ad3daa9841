import { isNative } from './platform';

interface ShareContent {
  title: string;
  text: string;
  url: string;
  dialogTitle?: string;
}

/** False in many desktop browsers. */
export const canShare = (): boolean => isNative() || 'share' in navigator;

/** Opens the device's share dialog. Cancelling it is not an error. */
export async function share(content: ShareContent): Promise<void> {
  try {
    if (isNative()) {
      const { Share } = await import('@capacitor/share');
      await Share.share(content);
    } else await navigator.share(content);
  } catch (failure) {
    console.warn('Sharing failed', failure);
  }
}
