import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { microFrontendScreen } from '@/ui/microFrontend/microFrontendScreen';
import { type Feature, VERIFIED_TABLES } from '@/ui/page/Feature';

const load = () => import('@mivelo/mf-auth');

const MfAuth = microFrontendScreen({
  name: '@mivelo/mf-auth',
  config: load,
  basename: '/',
});
const access = { screen: 'access', show: () => <MfAuth /> };

const devices = {
  in: VERIFIED_TABLES,
  title: 'own',
  noShadow: true,
  hasNavBar: true,
  hasOwnNavigation: true,
  ...access,
} as const;

export default {
  rows: [
    {
      in: ['guest'],
      path: '/pin_login',
      noRedirectTarget: true,
      show: () => <RouterRedirect to="/pin-login" />,
    },
    { in: ['guest'], path: '/pin-login', isFullScreen: true, noRedirectTarget: true, ...access },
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
      ...access,
    },
    { ...devices, path: '/account/devices' },
    { ...devices, path: '/account/login-activity', noRedirectTarget: true },
  ],
  onUserStart: load,
} satisfies Feature;
