import useSWR from 'swr';
import { Center } from '@/kit/page/Center';
import type { MoneyLike } from '@/lib/Money';
import { fetchBilling } from '@/services/fetchers';
import { FeatureTitle } from '../catalog/FeatureTitle';
import { dayOf, monthOf } from '../expiry';
import { PurchaseCard } from '../PurchaseCard';
import { useTexts } from '../useTexts';
import './PurchaseList.css';

interface StoreOrderActivity {
  /** The feature. */
  name: string;
  price?: MoneyLike;
  expirationDate?: string | null;
  createdAt: string;
}

export function PurchaseList() {
  const { t } = useTexts();
  const { data: purchases } = useSWR('/store/getOrderActivities', fetchBilling<StoreOrderActivity[]>, {
    suspense: true,
  });
  if (!Array.isArray(purchases)) return null;
  if (purchases.length === 0) {
    return (
      <div className="PurchaseList--empty">
        <Center>{t('Purchases.noPurchase')}</Center>
      </div>
    );
  }
  return (
    <ul className="PurchaseList">
      {purchases.map(({ name, price, expirationDate, createdAt }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two purchases may be alike in everything
        <li key={place}>
          <PurchaseCard
            title={<FeatureTitle tag={name} />}
            price={price}
            end={t('Payment.expiryDate', { date: monthOf(expirationDate) })}
            since={t('Purchases.onThe', { date: dayOf(createdAt) })}
          />
        </li>
      ))}
    </ul>
  );
}
