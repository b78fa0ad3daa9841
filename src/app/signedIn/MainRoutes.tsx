import { lazy } from 'react';
import { Navigate } from 'react-router';
import { AccountAccess } from '../microFrontends/AccountAccess';
import { type RouteRow, RouteSwitch } from '../routing/RouteSwitch';

const ResetPasswordRedirection = lazy(() => import('@/auth/ResetPasswordRedirection'));
const VerifyEmail = lazy(() => import('@/auth/VerifyEmail'));

/** Where somebody lands who asks for no place in particular. */
const FIRST_SCREEN = '/account/devices';

const rows: RouteRow[] = [
  { path: '/pin_auth', show: () => <Navigate to="/pin-auth" replace /> },
  {
    path: ['/pin-auth', '/account/devices', '/account/login-activity'],
    show: () => <AccountAccess />,
  },
  { path: ['/verify_email', '/verify-email'], plain: true, show: () => <VerifyEmail /> },
  { path: '/reset-password', exact: true, show: () => <ResetPasswordRedirection /> },
  { plain: true, show: () => <Navigate to={FIRST_SCREEN} replace /> },
];

export const MainRoutes = () => <RouteSwitch rows={rows} />;
