import { useEffect } from 'react';
import { waitForTurn } from '@/device/turns';
import { ModalStore } from '@/stores/ModalStore';

const tellFrozenFunds = () => ModalStore.setStandard('FrozenFundsPopup', { closable: true });

/** Tells whoever comes to the wallet that it is disabled. */
export function FrozenFundsPopup() {
  useEffect(() => waitForTurn('frozen funds', { open: tellFrozenFunds }), []);
  return null;
}
