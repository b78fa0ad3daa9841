import { useEffect } from 'react';
import { queuePrompt } from '@/device/promptQueue';
import { ModalStore } from '@/stores/ModalStore';
import { NavigationStore } from '@/stores/NavigationStore';

const WALLET = '/account/wallet';

const openNotice = () =>
  ModalStore.setStandard('ForcedPayoutNotice', {
    width: '60%',
    onPress() {
      ModalStore.idle('standard');
      if (NavigationStore.route !== WALLET) NavigationStore.stack(WALLET, undefined, true);
    },
  });

/** Informs users whose account is under review which features remain available. */
export default function ForcedPayoutNotice() {
  useEffect(() => queuePrompt('forced payout', { open: openNotice }), []);
  return null;
}
