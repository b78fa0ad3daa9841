import { useEffect } from 'react';
import { HeaderStore } from '@/stores/HeaderStore';
import type { RouteRow } from '@/ui/page/Feature';
import { preloadScreens, rowsOf } from './features';
import { GuestRedirect } from './guest/GuestRedirect';
import { TrackingValue } from './guest/TrackingValue';
import { RouteSwitch } from './routing/RouteSwitch';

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
  ...rowsOf('guest'),
  { show: () => <GuestRedirect /> },
];

preloadScreens('guest');

/** What somebody sees who is not signed in. */
export default function GuestStack() {
  useEffect(() => {
    HeaderStore.hide();
  }, []);
  return <RouteSwitch rows={rows} />;
}
