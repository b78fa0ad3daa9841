import { isNative } from './platform';

/** Copies a text. Answers false when the device refuses. */
export async function copyText(text: string): Promise<boolean> {
  try {
    if (isNative()) {
      const { Clipboard } = await import('@capacitor/clipboard');
      await Clipboard.write({ string: text });
    } else await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
}
