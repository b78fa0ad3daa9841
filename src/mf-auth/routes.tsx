import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { microFrontendScreen } from '@/ui/microFrontend/microFrontendScreen';
import { type Feature, VERIFIED_TABLES } from '@/ui/page/Feature';

const loadAuth = () => import('@mivelo/mf-auth');

const MfAuth = microFrontendScreen({
  name: '@mivelo/mf-auth',
  config: loadAuth,
  basename: '/',
});
const accessRow = { screen: 'access', show: () => <MfAuth /> };

const accountRow = {
  in: VERIFIED_TABLES,
  title: 'own',
  noShadow: true,
  hasNavBar: true,
  hasOwnNavigation: true,
  ...accessRow,
} as const;

export default {
  rows: [
    {
      in: ['guest'],
      path: '/pin_login',
      noRedirectTarget: true,
      show: () => <RouterRedirect to="/pin-login" />,
    },
    { in: ['guest'], path: '/pin-login', isFullScreen: true, noRedirectTarget: true, ...accessRow },
    {
      in: ['welcome', ...VERIFIED_TABLES],
      path: '/pin_auth',
      isFullScreen: true,
      isIntermediate: true,
      show: () => <RouterRedirect to="/pin-auth" />,
    },
    // Registration of the phone. Part of the onboarding; later opened from the list of devices.
    {
      in: ['welcome', ...VERIFIED_TABLES],
      path: '/pin-auth',
      isFullScreen: true,
      blocksPrompts: true,
      isIntermediate: true,
      ...accessRow,
    },
    { ...accountRow, path: '/account/devices' },
    { ...accountRow, path: '/account/login-activity', noRedirectTarget: true },
  ],
  onUserStart: loadAuth,
} satisfies Feature;
