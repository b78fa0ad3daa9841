import { useEffect } from 'react';
import { queuePrompt } from '@/device/promptQueue';
import { ModalStore } from '@/stores/ModalStore';

const tellFrozenFunds = () => ModalStore.setStandard('FrozenFundsPopup', { closable: true });

/** Tells whoever comes to the wallet that it is disabled. */
export function FrozenFundsPopup() {
  useEffect(() => queuePrompt('frozen funds', { open: tellFrozenFunds }), []);
  return null;
}
