import { lazy, useEffect } from 'react';
import { Navigate } from 'react-router';
import { HeaderStore } from '@/stores/HeaderStore';
import { AccountAccess } from './microFrontends/AccountAccess';
import { OnboardingSkip } from './onboarding/OnboardingSkip';
import { type RouteRow, RouteSwitch } from './routing/RouteSwitch';

const MissingSignupInfoPage = lazy(() => import('@/auth/MissingSignupInfoPage'));

const rows: RouteRow[] = [
  { path: '/pin_auth', show: () => <Navigate to="/pin-auth" replace /> },
  { path: '/pin-auth', show: () => <AccountAccess /> },
  { path: '/complete-sign-up', exact: true, show: () => <MissingSignupInfoPage /> },
  { show: () => <OnboardingSkip /> },
];

/** What a signed-in user sees who is new here. */
export default function OnBoardingStack() {
  useEffect(() => {
    HeaderStore.hide();
  }, []);
  return <RouteSwitch rows={rows} />;
}
