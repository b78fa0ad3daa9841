import type { HostProps } from '@/kit/microFrontend/contract';
import { MicroFrontendRoot } from '@/kit/microFrontend/MicroFrontendRoot';
import { AuthRoutes } from './AuthRoutes';
import { authI18n } from './authI18n';

/** Access to the account: PIN and fingerprint on phones, the devices and the log-ins of the user. */
export function AuthRoot(host: HostProps) {
  return (
    <MicroFrontendRoot host={host} customPropsKey="__MF_AUTH_Custom_Props" i18n={authI18n}>
      <AuthRoutes />
    </MicroFrontendRoot>
  );
}
