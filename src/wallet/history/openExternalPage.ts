import { openWindow } from '@/device/openWindow';
import { translate } from '@/i18n/Translate';
import { ModalStore } from '@/stores/ModalStore';

/**
 * Opens a window for an external page whose URL has to be requested first. Call it synchronously in the click
 * handler, because browsers block later pop-ups; then call `show` or `close`. If the window was blocked,
 * `show` opens a dialog with a link.
 */
export function openExternalPage() {
  const { navigate, close } = openWindow(translate('OpenOutside.waiting'));
  return {
    show(url: string) {
      if (!navigate(url)) ModalStore.setStandard('OpenOutside', { opens: url, closable: true });
    },
    close,
  };
}
