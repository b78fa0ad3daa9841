import { useEffect } from 'react';
import { HeaderStore } from '@/stores/HeaderStore';
import type { RouteRow } from '@/ui/page/Feature';
import { GuestRedirect } from './guest/GuestRedirect';
import { guestFeatures } from './guestFeatures';
import { RouteSwitch } from './routing/RouteSwitch';
import { preloadScreens, rowsIn } from './routing/tables';

const rows: RouteRow[] = [...rowsIn(guestFeatures, 'guest'), { plain: true, show: () => <GuestRedirect /> }];

/** Resolves once the code of the log-in is loaded. */
export const logInPreload = preloadScreens(rows);

export default function GuestStack() {
  useEffect(() => {
    HeaderStore.hide();
  }, []);
  return <RouteSwitch rows={rows} />;
}
