import { lazy } from 'react';
import { Route, Routes } from 'react-router';
import { PinLoginPage } from './pinLogin/PinLoginPage';

const DeviceRegistrationWizard = lazy(() => import('./registration/DeviceRegistrationWizard'));
const DevicesPage = lazy(() => import('./devices/DevicesPage'));
const LoginActivityPage = lazy(() => import('./loginActivity/LoginActivityPage'));

/** The PIN log-in comes along at once: it is the first that its users see. */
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
