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
  hasOwnBars: true,
  ...access,
} as const;

export default {
  rows: [
    { in: ['guest'], path: '/pin_login', noReturn: true, show: () => <RouterRedirect to="/pin-login" /> },
    { in: ['guest'], path: '/pin-login', isBare: true, noReturn: true, ...access },
    {
      in: ['welcome', ...VERIFIED_TABLES],
      path: '/pin_auth',
      isBare: true,
      leadsOn: true,
      show: () => <RouterRedirect to="/pin-auth" />,
    },
    // Also opened from the list of devices, after the onboarding.
    {
      in: ['welcome', ...VERIFIED_TABLES],
      path: '/pin-auth',
      isBare: true,
      blocksPrompts: true,
      leadsOn: true,
      ...access,
    },
    { ...devices, path: '/account/devices' },
    { ...devices, path: '/account/login-activity', noReturn: true },
  ],
  onUserStart: load,
} satisfies Feature;
