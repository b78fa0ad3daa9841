import { Suspense } from 'react';
import { useConfigurations } from '@/kit/data/userHooks';
import { ExperimentsProvider } from '@/kit/experiments/ExperimentsProvider';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { LateContent } from '@/kit/page/LateContent';
import { isReferralOn } from '@/services/isReferralOn';
import { BANNER } from './bannerPlace';
import { HomeBannerChooser } from './HomeBannerChooser';

/** The one banner near the top of the home, where the operator wants promotions. It never moves what is in sight. */
export default function HomeBannerSelector({ openedAt }: { openedAt: number }) {
  const { data: configurations } = useConfigurations({ suspense: false });
  return (
    <LateContent openedAt={openedAt} rememberHeightAs={BANNER}>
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
