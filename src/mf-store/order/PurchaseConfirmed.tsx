import { FlatButton } from '@/kit/buttons/FlatButton';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { FeatureTitle } from '../catalog/FeatureTitle';
import { formatDay } from '../formatDate';
import { PurchaseCard } from '../PurchaseCard';
import { useTexts } from '../useTexts';
import { PurchaseConfirmedIllustration } from './PurchaseConfirmedIllustration';
import type { StoreOrderStatus } from './StoreOrderStatus';
import './PurchaseConfirmed.css';

export function PurchaseConfirmed({ order: { name, price, expiredAt } }: { order: StoreOrderStatus }) {
  const { t } = useTexts();
  const navigateToUrl = useNavigateToUrl();
  return (
    <>
      <h2 className="PurchaseConfirmed--title">{t('PaymentProcess.confirmed')}</h2>
      <PurchaseConfirmedIllustration />
      <PurchaseCard
        title={<FeatureTitle tag={name} />}
        price={price}
        end={t('Payment.expiryDate', { date: formatDay(expiredAt) })}
      />
      <FlatButton
        className="PurchaseConfirmed--leave"
        variant="contained"
        fullWidth
        onClick={() => navigateToUrl(name === 'NO_FEE' ? '/?revalidate=true' : '/')}
      >
        {t('PaymentProcess.startSharing')}
      </FlatButton>
    </>
  );
}
