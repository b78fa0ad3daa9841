import { useLayoutEffect, useState } from 'react';
import { useLocation, useSearchParams } from 'react-router';
import { mainSectionOf } from '@/kit/page/openRoutes';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { LandingStore } from '@/stores/LandingStore';
import { TrackingStore } from '@/stores/TrackingStore';
import { WELCOME } from '@/ui/page/welcomeSteps';
import { Detour } from '../landing/Detour';
import { OnboardingSkip } from './OnboardingSkip';

/** Leads a new user from any address to the welcome. The place that was asked for comes after it. */
export function WelcomeStart() {
  const { pathname } = useLocation();
  const [query] = useSearchParams();
  const [isSkipped] = useState(
    () => Boolean(query.get('skipOnBoarding')) || LandingStore.skipsWelcome || TrackingStore.skipOnBoarding,
  );

  // Before the pages below it keep another place.
  useLayoutEffect(() => LandingStore.beginWelcome(), []);

  if (isSkipped) return <OnboardingSkip />;
  // Everybody ends up at the home: whoever asks for it asks for nothing in particular.
  return mainSectionOf(pathname) === 'home' ? <RouterRedirect to={WELCOME} /> : <Detour to={WELCOME} />;
}
