import { Redirect } from '@/kit/page/Redirect';
import { microFrontendScreen } from '@/ui/microFrontend/microFrontendScreen';
import type { Feature } from '@/ui/page/Feature';

/** PIN log-in, registration of the phone, devices and log-in activity. They have a router of their own. */
const MfAuth = microFrontendScreen({
  name: '@mivelo/mf-auth',
  config: () => import('@mivelo/mf-auth'),
  basename: '/',
});
const show = () => <MfAuth />;

export default {
  rows: [
    { in: ['guest'], path: '/pin_login', show: () => <Redirect to="/pin-login" /> },
    { in: ['guest'], path: '/pin-login', show },
    { in: ['welcome', 'normal'], path: '/pin_auth', show: () => <Redirect to="/pin-auth" /> },
    { in: ['welcome', 'normal'], path: '/pin-auth', isBare: true, show },
    {
      // Wherever one's own settings are open.
      in: ['normal', 'closedMarket', 'forcedPayout'],
      path: ['/account/devices', '/account/login-activity'],
      hasNavBar: true,
      show,
    },
  ],
} satisfies Feature;
