import { useEffect, useState } from 'react';
import { useSearchParams } from 'react-router';
import { finishWelcome } from '@/stores/finishWelcome';
import { LandingStore } from '@/stores/LandingStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { WELCOME_PATH } from '@/ui/page/welcomeSteps';

async function skipOnboarding(target: string | null): Promise<void> {
  if (target) NavigationStore.setFrom(target);
  UserStore.updateOnBoarding('completed');
  const isDone = await finishWelcome();
  LandingStore.stopSkippingOnboarding();
  if (!isDone) NavigationStore.topTab(WELCOME_PATH);
}

/** Skips the onboarding for new users who come to join a group. If that fails, starts the onboarding. */
export function OnboardingSkip() {
  const [query] = useSearchParams();
  const [target] = useState(() => query.get('redirect'));
  useEffect(() => {
    void skipOnboarding(target);
  }, [target]);
  return <TopProgressBar />;
}
