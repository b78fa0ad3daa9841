import { useEffect } from 'react';
import { HeaderStore } from '@/stores/HeaderStore';
import { rowsOf } from './features';
import { OnboardingSkip } from './onboarding/OnboardingSkip';
import { RouteSwitch } from './routing/RouteSwitch';

const rows = [...rowsOf('welcome'), { show: () => <OnboardingSkip /> }];

/** What a signed-in user sees who is new here. */
export default function OnBoardingStack() {
  useEffect(() => {
    HeaderStore.hide();
  }, []);
  return <RouteSwitch rows={rows} />;
}
