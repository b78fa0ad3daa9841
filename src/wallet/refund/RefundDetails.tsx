import { useEffect, useState } from 'react';
import useSWR from 'swr';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { hasPlace } from '@/kit/page/places';
import { Money } from '@/lib/Money';
import { FIRST_SCREEN } from '@/stores/AppEnums';
import { ModalStore } from '@/stores/ModalStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { AppLink } from '@/ui/buttons/AppLink';
import { Button } from '@/ui/buttons/Button';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { useGoBack } from '@/ui/page/useGoBack';
import { Text } from '@/ui/text/Text';
import { RefundStore } from '../RefundStore';
import { WalletStore } from '../WalletStore';
import type { RefundRequest } from './RefundRequest';
import { UltimatumPopup } from './UltimatumPopup';
import './RefundDetails.css';

const COSTS = 0.99;

function RefundTimeline({ amountNoFee, monthlyPrice, priceNoFee, fee }: RefundRequest) {
  const amount = amountNoFee ?? monthlyPrice ?? priceNoFee;
  const coupon = fee ?? (amount && { value: COSTS, currency: amount.currency });
  const parts = amount && coupon ? [Money.toString(amount), Money.toString(coupon)] : [];
  return (
    <>
      <p>
        <Text id="RefundDetails.description" />
      </p>
      <ol className="RefundDetails--steps">
        <li>
          <b>
            <Text id="RefundDetails.step.0.title" />
          </b>
          {parts.length > 0 && <Text id="RefundDetails.step.0.description" inject={parts} />}
        </li>
        <li>
          <b>
            <Text id="RefundDetails.step.2.title" />
          </b>
          <Text id="RefundDetails.step.2.description" />
        </li>
      </ol>
      {hasPlace('/faqs') && (
        <AppLink to="/faqs">
          <Text id="RefundDetails.seeMore" />
        </AppLink>
      )}
    </>
  );
}

/** What a refund gives and how to ask for it. The owner has to have had the chance to help first. */
export default function RefundDetails() {
  const [request] = useState<RefundRequest>(NavigationStore.params);
  const { postId, moneyInId } = request;
  const goBack = useGoBack();
  // Each opening asks anew: alerting the owner changes the answer.
  const [openedAt] = useState(Date.now);
  const { data: step } = useSWR(
    postId ? `refund step ${postId} ${openedAt}` : null,
    () => RefundStore.getStep(postId ?? ''),
    { suspense: false },
  );

  useEffect(() => {
    // Opened by its address alone, nobody knows which share it is about.
    if (!postId) NavigationStore.topTab(FIRST_SCREEN);
  }, [postId]);

  if (!postId) return null;
  if (!step) return <TopProgressBar />;
  if (step !== 'ASK_REFUND')
    return <UltimatumPopup open type={step} sharingPostId={postId} onClose={goBack} />;

  const goOn = () => {
    goBack();
    if (moneyInId)
      void WalletStore.onAskRefund(() => ModalStore.pending('refund', undefined, { ...request }));
  };

  return (
    <ResponsiveDialog open onClose={goBack} classes={{ container: 'RefundDetails' }}>
      <h2>
        <Text id="RefundDetails.title" />
      </h2>
      <p className="RefundDetails--subtitle">
        <Text id="RefundDetails.subtitle" />
      </p>
      <RefundTimeline {...request} />
      <Button title={`RefundDetails.button.${moneyInId ? 'refunds' : 'post'}`} onPress={goOn} />
    </ResponsiveDialog>
  );
}
