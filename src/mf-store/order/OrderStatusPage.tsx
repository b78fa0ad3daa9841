import { useState } from 'react';
import { useParams } from 'react-router';
import { TitledPage } from '@/kit/page/TitledPage';
import { PurchasesButton } from '../PurchasesButton';
import { useTexts } from '../useTexts';
import { InvalidOrder } from './InvalidOrder';
import { PaymentProcessView } from './PaymentProcessView';
import { PurchaseConfirmed } from './PurchaseConfirmed';
import { useFailureLines } from './useFailureLines';
import { useOrderStatus } from './useOrderStatus';

function Order({ uuid }: { uuid: string }) {
  const { t } = useTexts();
  const { status, order } = useOrderStatus(uuid);
  const [isConfirmed, setConfirmed] = useState(false);
  const failureLines = useFailureLines(order);

  if (status === 'INVALID') return <InvalidOrder />;
  if (order && isConfirmed) return <PurchaseConfirmed order={order} />;
  if (status === 'SUCCESS') {
    return (
      <PaymentProcessView
        key="success"
        variant="success"
        title={t('PaymentProcess.done')}
        onEnd={() => setConfirmed(true)}
      />
    );
  }
  return status === 'FAILED' ? (
    <PaymentProcessView
      variant="failed"
      title={t('PaymentProcess.failed')}
      body={{ title: t('error'), lines: failureLines }}
    />
  ) : (
    <PaymentProcessView variant="processing" title={t('PaymentProcess.processing')} />
  );
}

/** What becomes of an order. */
export default function OrderStatusPage() {
  const { t } = useTexts();
  const { uuid = '' } = useParams();
  return (
    <TitledPage title={t('store')} action={<PurchasesButton />} waiting={null}>
      <Order key={uuid} uuid={uuid} />
    </TitledPage>
  );
}
