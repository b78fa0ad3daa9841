import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useScreenParams } from '@/kit/microFrontend/ScreenParams';
import { TitledPage } from '@/kit/page/TitledPage';
import { PurchasesButton } from '../PurchasesButton';
import { useTexts } from '../useTexts';
import { InvalidOrder } from './InvalidOrder';
import { PaymentProcessView } from './PaymentProcessView';
import { PurchaseConfirmed } from './PurchaseConfirmed';
import { useFailureLines } from './useFailureLines';
import { useOrderStatus } from './useOrderStatus';

const Order = observer(function Order({ uuid }: { uuid: string }) {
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
  if (!order || status !== 'FAILED')
    return <PaymentProcessView variant="processing" title={t('PaymentProcess.processing')} />;
  return (
    <PaymentProcessView
      variant="failed"
      title={t('PaymentProcess.failed')}
      body={{ title: t('error'), lines: failureLines }}
    />
  );
});

export default function OrderStatusPage() {
  const { t } = useTexts();
  const { uuid = '' } = useScreenParams();
  return (
    <TitledPage title={t('store')} action={<PurchasesButton />} fallback={null}>
      <Order key={uuid} uuid={uuid} />
    </TitledPage>
  );
}
