import { useEffect } from 'react';
import { queuePrompt } from '@/device/promptQueue';
import { ModalStore } from '@/stores/ModalStore';
import { NavigationStore } from '@/stores/NavigationStore';

const WALLET = '/account/wallet';

const tell = () =>
  ModalStore.setStandard('ForcedPayoutNotice', {
    width: '60%',
    onPress() {
      ModalStore.idle('standard');
      if (NavigationStore.route !== WALLET) NavigationStore.stack(WALLET, undefined, true);
    },
  });

/** Tells somebody whose account is being looked at what is left to do in the app. */
export default function ForcedPayoutNotice() {
  useEffect(() => queuePrompt('forced payout', { open: tell }), []);
  return null;
}
