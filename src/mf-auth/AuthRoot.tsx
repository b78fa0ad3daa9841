import { MicroFrontendRoot, type RootProps } from '@/kit/microFrontend/MicroFrontendRoot';
import { AuthRoutes } from './AuthRoutes';

/** Access to the account: PIN and fingerprint on phones, the devices and the log-ins of the user. */
export default function AuthRoot(props: RootProps) {
  return (
    <MicroFrontendRoot {...props} customPropsKey="__MF_AUTH_Custom_Props">
      <AuthRoutes />
    </MicroFrontendRoot>
  );
}
