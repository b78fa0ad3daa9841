import { copyText } from '@/device/clipboard';
import { ToastStore } from '@/stores/ToastStore';

type Press<Event> = (event: Event) => unknown;

/**
 * Returns a click handler that copies `text` after `press` has settled, even if it failed. If copying fails,
 * the message suggests selecting the text by hand, unless `isHidden` is set.
 */
export function withCopy<Event>(
  text: string | undefined,
  press?: Press<Event>,
  isHidden = false,
): Press<Event> | undefined {
  if (!text) return press;
  return async (event) => {
    await (async () => press?.(event))().catch(console.error);
    if (await copyText(text)) ToastStore.success('Touchable.clipboard');
    else ToastStore.error(isHidden ? 'Touchable.hidden' : 'Touchable.clipboard');
  };
}
