import { copyText } from '@/device/clipboard';
import { ToastStore } from '@/stores/ToastStore';

type Press<Event> = (event: Event) => unknown;

/**
 * A press that copies a text once its own action has ended, however that went. Where the device refuses, whoever can see the
 * text is told to select it.
 */
export function copying<Event>(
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
