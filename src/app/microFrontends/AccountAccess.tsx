import { MicroFrontendParcel } from './MicroFrontendParcel';

const load = () => import('@mivelo/mf-auth');

/** PIN log-in, registration of the phone, devices and log-in activity: a micro-frontend with its own router. */
export const AccountAccess = () => <MicroFrontendParcel name="@mivelo/mf-auth" config={load} basename="/" />;
