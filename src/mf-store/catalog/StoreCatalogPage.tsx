import { PurchasesButton } from '../PurchasesButton';
import { useTexts } from '../useTexts';
import { CatalogPage } from './CatalogPage';
import { StoreItemCard } from './StoreItemCard';

export default function StoreCatalogPage() {
  const { t } = useTexts();
  return (
    <CatalogPage action={<PurchasesButton />}>
      {({ items }) =>
        items.length ? items.map((item) => <StoreItemCard key={item.tag} item={item} />) : t('noOffer')
      }
    </CatalogPage>
  );
}
