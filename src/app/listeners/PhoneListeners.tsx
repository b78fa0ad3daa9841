import { observer } from 'mobx-react-lite';
import { Suspense } from 'react';
import { lazyScreen } from '@/kit/lazyScreen';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { firstScreen } from '@/lib/firstScreen';
import { AuthStore } from '@/stores/auth/AuthStore';
import { DeepLinkListener } from './DeepLinkListener';
import { HardwareBackHandler } from './HardwareBackHandler';
import { StatusBarByRoute } from './StatusBarByRoute';

const AppReview = lazyScreen(async () => {
  await firstScreen.whenReady();
  return import('../review/AppReview');
});

/** Components that are only needed in the native app. */
const PhoneListeners = observer(function PhoneListeners() {
  return (
    <>
      <DeepLinkListener />
      <HardwareBackHandler />
      <StatusBarByRoute />
      {AuthStore.token && (
        <ErrorBoundary>
          <Suspense>
            <AppReview />
          </Suspense>
        </ErrorBoundary>
      )}
    </>
  );
});

export default PhoneListeners;
