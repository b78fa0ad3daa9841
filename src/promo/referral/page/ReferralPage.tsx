import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Translate } from '@/i18n/Translate';
import { GiftIllustration } from '@/icons/GiftIllustration';
import { Variant } from '@/kit/experiments/Variant';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { useParameters } from '@/kit/hooks/useParameters';
import { notRecorded } from '@/kit/notRecorded';
import { knownCurrency, Money, type MoneyLike } from '@/lib/Money';
import { dispatchPixel } from '@/services/pixel';
import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import { Screen } from '@/ui/page/Screen';
import { ReferralExperiment } from '../ReferralExperiment';
import { ReferralLeaderboard } from '../ranking/ReferralLeaderboard';
import { ReferralCode } from './ReferralCode';
import { ReferralEarnings } from './ReferralEarnings';
import { ReferralInvitations } from './ReferralInvitations';
import './ReferralPage.css';

const Amount = observer(function Amount({ of: amount }: { of: MoneyLike }) {
  return <>{Money.toString(amount)}</>;
});

const amountTag = { 1: <b className="ReferralPage--amount" /> };

/** Opens the share dialog if the URL has the parameter `referralShareModal=1`. */
function useDialogFromUrl(isReady: boolean) {
  const { text, setParameters } = useParameters();
  const isRequested = isReady && Boolean(Number(text('referralShareModal')));
  useEffect(() => {
    if (!isRequested) return;
    ModalStore.pending('referralShareModal');
    setParameters({ referralShareModal: undefined });
  }, [isRequested, setParameters]);
}

const ReferralPage = observer(function ReferralPage() {
  const { referral, percentage, status, getReferral } = UserStore;
  useEffect(() => void UserStore.getReferral(), []);
  // Tracked here, not by the route: if the programme is disabled, the route only redirects.
  useEffect(() => dispatchPixel('page-view-referral'), []);
  useOnPageFocus(getReferral);
  const { code, promoAmount, maxPromoBalance } = referral;
  useDialogFromUrl(Boolean(code));

  // Loaded data stays visible during a refresh, even if the refresh fails.
  if (!code && status.referral !== 'SUCCESS') {
    return <Screen isLoading failure={status.referral === 'ERROR'} onRetry={getReferral} />;
  }
  return (
    <Screen>
      <div className="ReferralPage" {...notRecorded}>
        <section className="ReferralPage--offer">
          <GiftIllustration />
          <h2>
            {maxPromoBalance ? (
              <Translate
                name="Referral.title"
                values={{ amount: <Amount of={maxPromoBalance} /> }}
                tags={amountTag}
              />
            ) : (
              <Translate name="ReferralWelcomeModal.title" />
            )}
          </h2>
          {promoAmount && percentage < 100 && (
            <p>
              <Translate
                name="Referral.description"
                values={{ amount: <Amount of={promoAmount} /> }}
                tags={amountTag}
              />
            </p>
          )}
          {code && <ReferralCode code={code} />}
        </section>
        <ReferralInvitations />
        <ReferralEarnings {...referral} />
        <ReferralExperiment>
          <Variant name="B">
            <ReferralLeaderboard currency={knownCurrency(maxPromoBalance?.currency)} />
          </Variant>
        </ReferralExperiment>
      </div>
    </Screen>
  );
});

export default ReferralPage;
