import { useEffect } from 'react';
import { HeaderStore } from '@/stores/HeaderStore';
import { rowsOf } from './features';
import { WelcomeStart } from './onboarding/WelcomeStart';
import { RouteSwitch } from './routing/RouteSwitch';
import { preloadScreens } from './routing/tables';

const rows = [...rowsOf('welcome'), { show: () => <WelcomeStart /> }];

preloadScreens(rows);

export default function OnBoardingStack() {
  useEffect(() => {
    HeaderStore.hide();
  }, []);
  return <RouteSwitch rows={rows} />;
}
