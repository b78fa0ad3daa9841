import { Navigate } from 'react-router';
import { lazyScreen } from '@/kit/lazyScreen';
import type { Feature } from '@/ui/page/Feature';

const MicroFrontendParcel = lazyScreen(() => import('@/ui/microFrontend/MicroFrontendParcel'));
const load = () => import('@mivelo/mf-auth');

/** PIN log-in, registration of the phone, devices and log-in activity: a micro-frontend with its own router. */
const show = () => <MicroFrontendParcel name="@mivelo/mf-auth" config={load} basename="/" />;

export default {
  rows: [
    { in: ['guest'], path: '/pin_login', show: () => <Navigate to="/pin-login" replace /> },
    { in: ['guest'], path: '/pin-login', show },
    { in: ['welcome', 'normal'], path: '/pin_auth', show: () => <Navigate to="/pin-auth" replace /> },
    { in: ['welcome', 'normal'], path: '/pin-auth', isBare: true, show },
    { in: ['normal'], path: ['/account/devices', '/account/login-activity'], hasNavBar: true, show },
  ],
} satisfies Feature;
