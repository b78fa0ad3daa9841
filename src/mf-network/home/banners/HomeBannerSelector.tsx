import { Suspense } from 'react';
import { useConfigurations } from '@/kit/data/userHooks';
import { ExperimentsProvider } from '@/kit/experiments/ExperimentsProvider';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { LateArrival } from '@/kit/page/LateArrival';
import { isReferralOn } from '@/services/isReferralOn';
import { BANNER } from './bannerPlace';
import { HomeBannerChooser } from './HomeBannerChooser';

/** The one banner near the top of the home, where the operator wants promotions. It never moves what is in sight. */
export default function HomeBannerSelector({ openedAt }: { openedAt: number }) {
  const { data: configurations } = useConfigurations({ suspense: false });
  return (
    <LateArrival openedAt={openedAt} keepsRoomAs={BANNER}>
      <ErrorBoundary>
        <Suspense>
          {isReferralOn(configurations) ? (
            <ExperimentsProvider>
              <HomeBannerChooser />
            </ExperimentsProvider>
          ) : null}
        </Suspense>
      </ErrorBoundary>
    </LateArrival>
  );
}
