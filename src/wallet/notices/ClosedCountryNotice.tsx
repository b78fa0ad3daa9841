import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { queuePrompt } from '@/device/promptQueue';
import { invalidateMoney } from '@/services/invalidateMoney';
import { ModalStore } from '@/stores/ModalStore';
import { PayoutAccountStore } from '@/stores/money/PayoutAccountStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { CountryClosedInfoBanner } from '@/ui/messages/CountryClosedInfoBanner';
import { Text } from '@/ui/text/Text';
import { closedCluster } from '../closedCluster';

async function requestTransfer() {
  const notice = ModalStore.opened('standard');
  if (!(await PayoutAccountStore.requestCountryClosedWithdraw())) {
    // The request has failed, so the user must be able to close the dialog.
    if (notice.isOpen()) openNotice({ closable: true });
    return;
  }
  ToastStore.success('ClosedCountryNotice.success');
  notice.idle();
  invalidateMoney();
  await UserStore.getClosedCountryInfo();
}

function openNotice(options = {}) {
  const cluster = closedCluster();
  if (cluster === 'unknown') return false;
  const canRequest = UserStore.closedCountryInfo?.canAskPayout ?? false;
  ModalStore.setStandard(`ClosedCountryNotice.${cluster}`, {
    width: '60%',
    closable: !canRequest,
    children: (
      <>
        <CountryClosedInfoBanner link={`ClosedCountryNotice.${cluster}.link`} onPress={reopenLater}>
          <b>
            <Text id={`ClosedCountryNotice.${cluster}.description1`} />
          </b>
        </CountryClosedInfoBanner>
        <Text id={`ClosedCountryNotice.${cluster}.description2`} />
      </>
    ),
    ...(cluster === 'B' && { isButtonDisabled: !canRequest, onPress: requestTransfer }),
    ...options,
  });
  return true;
}

const queueNotice = () => queuePrompt('closed market', { open: () => openNotice() });

/** Closes the dialog while the user reads the help page, and queues it again. */
function reopenLater() {
  ModalStore.idle('standard');
  queueNotice();
}

/**
 * Explains to users in a closed market how they get their money. Shows again when the rules for their market
 * change.
 */
const ClosedCountryNotice = observer(function ClosedCountryNotice() {
  const cluster = UserStore.closedCountryInfo?.cluster;
  useEffect(() => (cluster ? queueNotice() : undefined), [cluster]);
  return null;
});

export default ClosedCountryNotice;
