import { Suspense } from 'react';
import { useConfigurations } from '@/kit/data/userHooks';
import { ExperimentsProvider } from '@/kit/experiments/ExperimentsProvider';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { LateContent } from '@/kit/page/LateContent';
import { isReferralOn } from '@/services/isReferralOn';
import { BANNER_HEIGHT_KEY } from './bannerHeightKey';
import { HomeBannerChooser } from './HomeBannerChooser';

/**
 * Banner at the top of the home page. The setting for referrals also switches all other banners. Loads late
 * without causing a layout shift.
 */
export default function HomeBannerSelector({ openedAt }: { openedAt: number }) {
  const { data: configurations } = useConfigurations({ suspense: false });
  return (
    <LateContent openedAt={openedAt} rememberHeightAs={BANNER_HEIGHT_KEY}>
      <ErrorBoundary>
        <Suspense>
          {isReferralOn(configurations) ? (
            <ExperimentsProvider>
              <HomeBannerChooser />
            </ExperimentsProvider>
          ) : null}
        </Suspense>
      </ErrorBoundary>
    </LateContent>
  );
}
