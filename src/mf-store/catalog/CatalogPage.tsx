import type { ReactNode } from 'react';
import { ExperimentsProvider } from '@/kit/experiments/ExperimentsProvider';
import { GoBack } from '@/kit/page/GoBack';
import { Skeleton } from '@/kit/page/Skeleton';
import { TitledPage } from '@/kit/page/TitledPage';
import { useTexts } from '../useTexts';
import { plansOf, type StoreCatalog, type StoreItem } from './StoreCatalog';
import { useStoreCatalog } from './useStoreCatalog';

export interface Offer extends Pick<StoreCatalog, 'id'> {
  /** Of the catalogue. */
  name: string;
  items: readonly StoreItem[];
}

interface OfferedProps {
  children: (offer: Offer) => ReactNode;
}

function Offered({ children }: OfferedProps) {
  const { t } = useTexts();
  const { name, catalog } = useStoreCatalog();
  if (!catalog) return <GoBack />;
  // What runs stands there, too. The catalogue may know features that this version of the app has no words for.
  const isOffered = (item: StoreItem) =>
    (item.canBuy === false || plansOf(item).length > 0) &&
    t.list(`Service.${item.tag as 'NO_FEE'}.description`).length > 0;
  const items = (catalog.storeItems ?? []).map((item) => ({ canBuy: true, ...item }));
  return children({ name, id: catalog.id, items: items.filter(isOffered) });
}

/** A page about what is for sale. Who has no store is led back. */
export function CatalogPage({ action, children }: OfferedProps & { action?: ReactNode }) {
  const { t } = useTexts();
  const waiting = [0, 1, 2].map((place) => <Skeleton key={place} height={180} />);
  return (
    <TitledPage title={t('store')} action={action} waiting={waiting}>
      <ExperimentsProvider>
        <Offered>{children}</Offered>
      </ExperimentsProvider>
    </TitledPage>
  );
}
