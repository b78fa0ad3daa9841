import { useCallback, useEffect, useState } from 'react';
import { useSearchParams } from 'react-router';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { FailureScreen } from '../errors/FailureScreen';

/** Completes the welcome of a new user at once and leads to where the link wanted to go. */
export function OnboardingSkip() {
  const [query] = useSearchParams();
  const target = query.get('redirect');
  const [hasFailed, setFailed] = useState(false);

  const complete = useCallback(async () => {
    setFailed(false);
    UserStore.updateOnBoarding('completed');
    if (target) NavigationStore.setFrom(target);
    setFailed(!(await UserStore.setFirstTime()));
  }, [target]);

  useEffect(() => {
    void complete();
  }, [complete]);

  return hasFailed ? <FailureScreen reason="unanswered" onRetry={complete} /> : <TopProgressBar />;
}
