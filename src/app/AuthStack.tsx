import { useEffect } from 'react';
import { ExperimentsProvider } from '@/kit/experiments/ExperimentsProvider';
import { HeaderStore } from '@/shell/HeaderStore';
import { NavigationStore } from '@/shell/NavigationStore';
import { RouteSwitch } from './routing/RouteSwitch';

/** What a signed-in user sees. */
export default function AuthStack() {
  useEffect(() => {
    HeaderStore.show();
    NavigationStore.gotoFrom();
  }, []);

  return (
    <ExperimentsProvider>
      <RouteSwitch rows={[]} />
    </ExperimentsProvider>
  );
}
