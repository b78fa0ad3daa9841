import { useEffect } from 'react';
import { queuePrompt } from '@/device/promptQueue';
import { ModalStore } from '@/stores/ModalStore';

const openNotice = () => ModalStore.setStandard('FrozenFundsPopup', { closable: true });

/** Informs users that their wallet is disabled. */
export function FrozenFundsPopup() {
  useEffect(() => queuePrompt('frozen funds', { open: openNotice }), []);
  return null;
}
