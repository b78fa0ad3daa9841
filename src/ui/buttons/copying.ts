import { copyText } from '@/device/clipboard';
import { ToastStore } from '@/stores/ToastStore';

type Press<Event> = (event: Event) => unknown;

/** A press that copies a text once its own action has ended, however that went. */
export function copying<Event>(text: string | undefined, press?: Press<Event>): Press<Event> | undefined {
  if (!text) return press;
  return async (event) => {
    await (async () => press?.(event))().catch(console.error);
    if (await copyText(text)) ToastStore.success('Touchable.clipboard');
    else ToastStore.error('Touchable.clipboard');
  };
}
