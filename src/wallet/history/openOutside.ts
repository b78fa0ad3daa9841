import { openWindow } from '@/device/openWindow';
import { translate } from '@/i18n/Translate';
import { ModalStore } from '@/stores/ModalStore';

/**
 * Opens a page outside the app whose address has to be asked for first. Call it in the press itself, and then `show` or
 * `close`: where the browser keeps the window from opening, `show` has a link for it.
 */
export function openOutside() {
  const { leadTo, close } = openWindow(translate('OpenOutside.waiting'));
  return {
    show(address: string) {
      if (!leadTo(address)) ModalStore.setStandard('OpenOutside', { opens: address, closable: true });
    },
    close,
  };
}
