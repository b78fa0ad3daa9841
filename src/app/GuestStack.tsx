import { lazy, useEffect } from 'react';
import { Navigate } from 'react-router';
import { lazyScreen } from '@/kit/lazyScreen';
import { HeaderStore } from '@/stores/HeaderStore';
import { GuestRedirect } from './guest/GuestRedirect';
import { TrackingValue } from './guest/TrackingValue';
import { AccountAccess } from './microFrontends/AccountAccess';
import { type RouteRow, RouteSwitch } from './routing/RouteSwitch';

const ForgotPassword = lazy(() => import('@/auth/ForgotPassword'));
const LoginOrSignup = lazyScreen(() => import('@/auth/LoginOrSignup'));
const ResetPassword = lazy(() => import('@/auth/ResetPassword'));
const VerifyEmail = lazy(() => import('@/auth/VerifyEmail'));

// Nearly every guest goes there.
LoginOrSignup.preload().catch(console.warn);

const rows: RouteRow[] = [
  {
    path: '/signup/ab_test_public',
    show: () => (
      <>
        <TrackingValue name="experiment" value={{ name: 'PUBLIC_NETWORK', variant: 'A' }} />
        <GuestRedirect />
      </>
    ),
  },
  { path: ['/verify_email', '/verify-email'], show: () => <VerifyEmail /> },
  { path: '/login', exact: true, show: () => <LoginOrSignup key="login" variant="Login" /> },
  // One screen for both steps: it keeps what was typed in the first one.
  { path: '/sign-up', exact: true, show: () => <LoginOrSignup key="sign-up" variant="Signup" /> },
  { path: '/sign-up_2', exact: true, show: () => <LoginOrSignup key="sign-up" variant="CompleteSignup" /> },
  {
    path: ['/forgot-password', '/forgot-password/:type'],
    exact: true,
    show: ({ type }) => <ForgotPassword type={type} />,
  },
  { path: '/reset-password', exact: true, show: () => <ResetPassword /> },
  { path: '/pin_login', show: () => <Navigate to="/pin-login" replace /> },
  { path: '/pin-login', show: () => <AccountAccess /> },
  { show: () => <GuestRedirect /> },
];

/** What somebody sees who is not signed in. */
export default function GuestStack() {
  useEffect(() => {
    HeaderStore.hide();
  }, []);
  return <RouteSwitch rows={rows} />;
}
