import { latestOnly } from '@/lib/latestOnly';
import { isNative } from './platform';

const copies = latestOnly();

/**
 * Copies a text in a browser. Passes a promise on as it is, because some browsers allow copying only during
 * the click.
 */
async function copyInBrowser(text: string | Promise<string>): Promise<void> {
  if (typeof text === 'string' || !('ClipboardItem' in window))
    return navigator.clipboard.writeText(await text);
  const type = 'text/plain';
  const content = text.then((resolvedText) => new Blob([resolvedText], { type }));
  return navigator.clipboard.write([new ClipboardItem({ [type]: content })]);
}

/** Copies a text by the old command, the only one that works in the browsers inside other Android apps. */
function copyByCommand(text: string): boolean {
  let isCopied = false;
  const copy = (event: ClipboardEvent) => {
    event.clipboardData?.setData('text/plain', text);
    event.preventDefault();
    isCopied = true;
  };
  document.addEventListener('copy', copy);
  document.execCommand('copy');
  document.removeEventListener('copy', copy);
  return isCopied;
}

/**
 * Copies a text. Returns false if the device refuses, and undefined if the user has copied something else
 * while the text was loading.
 */
export async function copyText(requestedText: string | Promise<string>): Promise<boolean | undefined> {
  const isLatest = copies.start();
  // A late text would replace what was copied since, and a password could be pasted where others see it.
  const dropIfOutdated = (loadedText: string) => (isLatest() ? loadedText : Promise.reject());
  const text = typeof requestedText === 'string' ? requestedText : requestedText.then(dropIfOutdated);
  try {
    if (isNative()) {
      const { Clipboard } = await import('@capacitor/clipboard');
      await Clipboard.write({ string: await text });
      return true;
    }
    return await copyInBrowser(text).then(
      () => true,
      async () => copyByCommand(await text),
    );
  } catch {
    return isLatest() ? false : undefined;
  }
}
