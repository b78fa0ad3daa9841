import { Skeleton } from '@/kit/page/Skeleton';
import { TitledPage } from '@/kit/page/TitledPage';
import { useTexts } from '../useTexts';
import { PurchaseList } from './PurchaseList';

export default function PurchasesPage() {
  const { t } = useTexts();
  const skeletons = [0, 1, 2].map((index) => <Skeleton key={index} height={90} />);
  return (
    <TitledPage title={t('Purchases.title')} fallback={skeletons}>
      <PurchaseList />
    </TitledPage>
  );
}
