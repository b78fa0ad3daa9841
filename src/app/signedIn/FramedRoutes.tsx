import { Suspense, useCallback } from 'react';
import { useLocation } from 'react-router';
import { lazyScreen } from '@/kit/lazyScreen';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { firstScreen } from '@/lib/firstScreen';
import { findRow, hasPage } from '@/lib/matchRow';
import type { RouteRow, RouteTable } from '@/ui/page/Feature';
import { OpenPlaces } from '@/ui/page/openPlaces';
import { Screen } from '@/ui/page/Screen';
import { modalsOf, rowsOf, slotsOf } from '../features';
import { AppFrame } from '../frame/AppFrame';
import { RouteSwitch } from '../routing/RouteSwitch';
import { ModalLayer } from './ModalLayer';

const SlotLayer = lazyScreen(async () => {
  await firstScreen.whenItStands();
  return import('./SlotLayer');
});

interface FramedRoutesProps {
  table: RouteTable;
  /** For every address that no feature shows. */
  fallback: RouteRow;
}

/** The screens and modals that are open to a user, in the frame of the signed-in app. */
export function FramedRoutes({ table, fallback }: FramedRoutesProps) {
  const open = rowsOf(table);
  const rows: RouteRow[] = [...open, fallback];
  const row = findRow(rows, useLocation().pathname)?.row;
  const isOpen = useCallback((address: string) => hasPage(rowsOf(table), address), [table]);
  return (
    <OpenPlaces value={isOpen}>
      <AppFrame
        isBare={row?.isBare ?? false}
        hasOwnBars={row?.hasOwnBars ?? false}
        hasNavBar={row?.hasNavBar ?? false}
        isOpen={isOpen}
      >
        <RouteSwitch rows={rows} Lost={Screen} />
      </AppFrame>
      <ModalLayer modals={modalsOf(table)} />
      <ErrorBoundary>
        <Suspense>
          <SlotLayer slots={slotsOf(table)} />
        </Suspense>
      </ErrorBoundary>
    </OpenPlaces>
  );
}
