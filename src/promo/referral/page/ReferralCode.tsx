import { observer } from 'mobx-react-lite';
import { translate } from '@/i18n/Translate';
import { ModalStore } from '@/stores/ModalStore';
import { Button } from '@/ui/buttons/Button';

export const ReferralCode = observer(function ReferralCode({ code }: { code: string }) {
  return (
    <div className="ReferralCode">
      <input
        id="referral-code"
        readOnly
        value={code}
        aria-label={translate('Referral.code')}
        onFocus={({ target }) => target.select()}
      />
      <Button
        title="Referral.invite"
        color="red"
        size="small"
        onPress={() => ModalStore.pending('referralShareModal')}
      />
    </div>
  );
});
