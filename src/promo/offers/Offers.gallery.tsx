import { type ReactNode, Suspense } from 'react';
import { PostStore } from '@/groups/PostStore';
import { FeatureTexts } from '@/i18n/FeatureTexts';
import { Button } from '@/ui/buttons/Button';
import { Sample } from '@/ui/gallery/Sample';
import texts from '../texts';
import BlackFridayPromoBanner from './BlackFridayPromoBanner';
import FreeMonthsBanner from './FreeMonthsBanner';
import { openAutoPromoModal } from './openAutoPromoModal';

/** Sets up a free month that ends in `daysLeft` days. */
function arrangeFreeMonth(daysLeft: number) {
  const renewDay = new Date(Date.now() + daysLeft * 24 * 60 * 60 * 1000).toISOString().slice(0, 10);
  PostStore.set('autoPromo', { postId: 1, postTitle: 'Netflix among neighbours', renewDay });
}

const openDialog = (daysLeft: number, mode: 'home' | 'info') => () => {
  arrangeFreeMonth(daysLeft);
  openAutoPromoModal(mode);
};

const WithTexts = ({ children }: { children: ReactNode }) => (
  <Suspense>
    <FeatureTexts of={texts} />
    {children}
  </Suspense>
);

export default function Offers() {
  return (
    <WithTexts>
      <Sample name="a free month in a group">
        <Button lower outline onPress={openDialog(25, 'home')}>
          has begun
        </Button>
        <Button lower outline onPress={openDialog(25, 'info')}>
          how it works
        </Button>
        <Button lower outline onPress={openDialog(2, 'info')}>
          is nearly over
        </Button>
      </Sample>
      <Sample name="free months">
        <FreeMonthsBanner component="FullNetwork" redeemCount={1} />
        <FreeMonthsBanner component="ServiceList" redeemCount={3} />
      </Sample>
      <Sample name="a discount from the sales">
        <BlackFridayPromoBanner amount={{ value: 3, currency: 'EUR' }} />
      </Sample>
    </WithTexts>
  );
}
