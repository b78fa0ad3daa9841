import { observer } from 'mobx-react-lite';
import useSWR from 'swr';
import { HostLink } from '@/kit/buttons/HostLink';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { Center } from '@/kit/page/Center';
import type { MoneyLike } from '@/lib/Money';
import { fetchBilling } from '@/services/fetchers';
import { FeatureTitle } from '../catalog/FeatureTitle';
import { formatDay, formatMonth } from '../formatDate';
import { orderStatusRoute } from '../order/StoreOrderStatus';
import { useOpenOrders } from '../order/useOpenOrders';
import { PurchaseCard } from '../PurchaseCard';
import { useTexts } from '../useTexts';
import './PurchaseList.css';

interface StoreOrderActivity {
  /** Tag of the feature. */
  name?: string;
  price?: MoneyLike;
  expirationDate?: string | null;
  createdAt?: string;
}

/** Pending orders, linked to their status, followed by the completed purchases. */
export const PurchaseList = observer(function PurchaseList() {
  const { t } = useTexts();
  const navigateToUrl = useNavigateToUrl();
  const orders = useOpenOrders();
  const { data } = useSWR('/store/getOrderActivities', fetchBilling<StoreOrderActivity[] | null>, {
    suspense: true,
  });
  const purchases = data ?? [];
  if (purchases.length + orders.length === 0) {
    return (
      <div className="PurchaseList--empty">
        <Center>{t('Purchases.noPurchase')}</Center>
      </div>
    );
  }
  return (
    <ul className="PurchaseList">
      {orders.map(({ id, matter, amount, name }) => {
        const title = <FeatureTitle tag={matter} />;
        const card = <PurchaseCard title={title} price={amount} end={t('PaymentProcess.processing')} />;
        return (
          <li key={id}>
            {name ? (
              <HostLink
                className="PurchaseList--order"
                to={orderStatusRoute(name)}
                navigateToUrl={navigateToUrl}
              >
                {card}
              </HostLink>
            ) : (
              card
            )}
          </li>
        );
      })}
      {purchases.map(({ name, price, expirationDate, createdAt }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two purchases may have identical data
        <li key={index}>
          <PurchaseCard
            title={<FeatureTitle tag={name} />}
            price={price}
            end={t('Payment.expiryDate', { date: formatMonth(expirationDate) })}
            since={createdAt && t('Purchases.onThe', { date: formatDay(createdAt) })}
          />
        </li>
      ))}
    </ul>
  );
});
