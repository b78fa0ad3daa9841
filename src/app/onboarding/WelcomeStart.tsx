import { useLayoutEffect, useState } from 'react';
import { useLocation, useSearchParams } from 'react-router';
import { mainSectionOf } from '@/kit/page/openRoutes';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { LandingStore } from '@/stores/LandingStore';
import { TrackingStore } from '@/stores/TrackingStore';
import { WELCOME_PATH } from '@/ui/page/welcomeSteps';
import { Detour } from '../landing/Detour';
import { OnboardingSkip } from './OnboardingSkip';

/** Redirects new users from any page to the onboarding, after which the requested page opens. */
export function WelcomeStart() {
  const { pathname } = useLocation();
  const [query] = useSearchParams();
  const [isSkipped] = useState(
    () =>
      Boolean(query.get('skipOnBoarding')) || LandingStore.skipsOnboarding || TrackingStore.skipOnBoarding,
  );

  useLayoutEffect(() => LandingStore.onOnboardingStart(), []);

  if (isSkipped) return <OnboardingSkip />;
  // The home page isn't stored, as the onboarding leads there anyway.
  return mainSectionOf(pathname) === 'home' ? (
    <RouterRedirect to={WELCOME_PATH} />
  ) : (
    <Detour to={WELCOME_PATH} />
  );
}
