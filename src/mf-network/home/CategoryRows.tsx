import { Fragment, Suspense } from 'react';
import { lazyScreen } from '@/kit/lazyScreen';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { firstScreen } from '@/lib/firstScreen';
import { categoryRows } from '../rows/categoryRows';
import { LazyCarousel, type LazyCarouselProps } from '../rows/LazyCarousel';
import { useIsPublic } from '../useIsPublic';
import { useHomeTexts } from './useHomeTexts';

const DiscoverViralLoopBanner = lazyScreen(async () => {
  await firstScreen.whenReady();
  return import('./banners/DiscoverViralLoopBanner');
});

/** Number of rows above the referral banner. */
const ROWS_ABOVE_BANNER = 2;

export function CategoryRows(row: Omit<LazyCarouselProps, 'title' | 'servicesCategory'>) {
  const { t } = useHomeTexts();
  // Guests can't invite friends.
  const isPublic = useIsPublic();
  return (
    <>
      <p className="NetworkHome--others">{t('home-others-carousels-title')}</p>
      {categoryRows.map(({ categories, title }, index) => (
        <Fragment key={title}>
          {index === ROWS_ABOVE_BANNER && !isPublic && (
            <ErrorBoundary>
              <Suspense>
                <DiscoverViralLoopBanner />
              </Suspense>
            </ErrorBoundary>
          )}
          <LazyCarousel {...row} servicesCategory={categories} title={t(title)} />
        </Fragment>
      ))}
    </>
  );
}
