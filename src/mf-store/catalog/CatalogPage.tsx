import type { ReactNode } from 'react';
import { ExperimentsProvider } from '@/kit/experiments/ExperimentsProvider';
import { GoBack } from '@/kit/page/GoBack';
import { Skeleton } from '@/kit/page/Skeleton';
import { TitledPage } from '@/kit/page/TitledPage';
import { useTexts } from '../useTexts';
import { plansOf, type StoreCatalog, type StoreItem } from './StoreCatalog';
import { useStoreCatalog } from './useStoreCatalog';

export interface Offer extends Pick<StoreCatalog, 'id'> {
  /** Name of the catalogue. */
  name: string;
  items: readonly StoreItem[];
}

interface CatalogItemsProps {
  children: (offer: Offer) => ReactNode;
}

function CatalogItems({ children }: CatalogItemsProps) {
  const { t } = useTexts();
  const { name, catalog } = useStoreCatalog();
  if (!catalog) return <GoBack />;
  // Includes active features, which may have no plans. Excludes features for which this version of the app
  // has no texts.
  const isOffered = (item: StoreItem) =>
    (item.canBuy === false || plansOf(item).length > 0) &&
    t.list(`Service.${item.tag as 'NO_FEE'}.description`).length > 0;
  const items = (catalog.storeItems ?? []).map((item) => ({ canBuy: true, ...item }));
  return children({ name, id: catalog.id, items: items.filter(isOffered) });
}

/** Page that needs the catalogue. Users without one are sent back. */
export function CatalogPage({ action, children }: CatalogItemsProps & { action?: ReactNode }) {
  const { t } = useTexts();
  const skeletons = [0, 1, 2].map((index) => <Skeleton key={index} height={180} />);
  return (
    <TitledPage title={t('store')} action={action} fallback={skeletons}>
      <ExperimentsProvider>
        <CatalogItems>{children}</CatalogItems>
      </ExperimentsProvider>
    </TitledPage>
  );
}
