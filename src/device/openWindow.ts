import { regexTable } from '@/lib/regexTable';
import { isNative } from './platform';

export interface OutsideWindow {
  /** Shows a web page there. False when there is no window: then only a link helps, as its press opens one. */
  leadTo: (address: string) => boolean;
  close: () => void;
  isClosed: () => boolean;
}

/**
 * A window for a page outside the app whose address is still to be found out. Call it in the press itself, before anything is
 * waited for: browsers refuse a window that comes later. Until it is led on, it shows a text.
 */
export function openWindow(waiting: string, features?: string): OutsideWindow {
  // The phone has a browser of its own for what is outside, and nothing that could wait there.
  if (isNative()) return phoneBrowser;
  // "noopener" would keep from us whether there is a window, and the way to it.
  const opened = window.open('', '_blank', features);
  // Some browsers inside other apps know only one.
  const own = opened === window ? null : opened;
  if (own) {
    own.opener = null;
    own.document.title = document.title;
    own.document.body.textContent = waiting;
  }
  return {
    leadTo(address) {
      if (!own || own.closed || !regexTable.link.test(address)) return false;
      own.location.replace(address);
      return true;
    },
    close: () => own?.close(),
    isClosed: () => own?.closed ?? true,
  };
}

const phoneBrowser: OutsideWindow = {
  leadTo(address) {
    if (!regexTable.link.test(address)) return false;
    window.open(address, '_blank');
    return true;
  },
  close: () => undefined,
  isClosed: () => false,
};
