import { useEffect } from 'react';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { dispatchPixel } from '@/services/pixel';
import { microFrontendScreen } from '@/ui/microFrontend/microFrontendScreen';
import type { Feature } from '@/ui/page/Feature';
import { TrackingValue } from '@/ui/page/TrackingValue';

const PublicNetwork = microFrontendScreen({
  name: '@mivelo/mf-network',
  config: () => import('@mivelo/mf-network'),
  basename: '/public',
  public: true,
});

/** The public network. Also sets tracking values, which are sent with a later sign-up. */
function TrackedPublicNetwork() {
  useEffect(() => dispatchPixel('Public-Network-Redirect-Test'), []);
  return (
    <>
      <TrackingValue name="skipOnBoarding" value />
      <TrackingValue name="experiment" value={{ name: 'PUBLIC_NETWORK', variant: 'B' }} />
      <PublicNetwork />
    </>
  );
}

/** The public network exists only on narrow screens. Wide ones redirect to the start page. */
const PublicNetworkRoute = () => (useIsWide() ? <RouterRedirect to="/" /> : <TrackedPublicNetwork />);

export default {
  rows: [
    { in: ['guest'], path: '/public', noRedirectTarget: true, show: () => <PublicNetworkRoute /> },
    {
      in: ['guest'],
      path: '/signup/ab_test_public',
      noRedirectTarget: true,
      show: () => (
        <>
          <TrackingValue name="experiment" value={{ name: 'PUBLIC_NETWORK', variant: 'A' }} />
          <RouterRedirect to="/" />
        </>
      ),
    },
  ],
} satisfies Feature;
