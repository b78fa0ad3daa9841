import { Route, Routes } from 'react-router';
import { lazyScreen } from '@/kit/lazyScreen';

const PinLoginPage = lazyScreen(() => import('./pinLogin/PinLoginPage'));
const DeviceRegistrationWizard = lazyScreen(() => import('./registration/DeviceRegistrationWizard'));
const DevicesPage = lazyScreen(() => import('./devices/DevicesPage'));
const LoginActivityPage = lazyScreen(() => import('./loginActivity/LoginActivityPage'));

export function AuthRoutes() {
  return (
    <Routes>
      <Route path="/pin-login/*" element={<PinLoginPage />} />
      <Route path="/pin-auth/*" element={<DeviceRegistrationWizard />} />
      <Route path="/account/devices/*" element={<DevicesPage />} />
      <Route path="/account/login-activity/*" element={<LoginActivityPage />} />
      <Route path="*" element={null} />
    </Routes>
  );
}
