import { useCallback } from 'react';
import { useLocation } from 'react-router';
import { SlotContents } from '@/kit/page/slots';
import { findRow, hasPage } from '@/lib/matchRow';
import type { RouteRow, RouteTable } from '@/ui/page/Feature';
import { Screen } from '@/ui/page/Screen';
import { OpenRoutesContext } from '@/ui/page/useIsRouteOpen';
import { modalsOf, rowsOf, slotsOf } from '../features';
import { AppFrame } from '../frame/AppFrame';
import { RouteSwitch } from '../routing/RouteSwitch';
import { ModalLayer } from './ModalLayer';

interface FramedRoutesProps {
  table: RouteTable;
  /** Used for paths that no feature matches. */
  fallback: RouteRow;
}

export function FramedRoutes({ table, fallback }: FramedRoutesProps) {
  const openRows = rowsOf(table);
  const rows: RouteRow[] = [...openRows, fallback];
  const row = findRow(rows, useLocation().pathname)?.row;
  const isOpen = useCallback((path: string) => hasPage(rowsOf(table), path), [table]);
  return (
    <OpenRoutesContext value={isOpen}>
      <AppFrame
        isFullScreen={row?.isFullScreen ?? false}
        hasOwnNavigation={row?.hasOwnNavigation ?? false}
        hasNavBar={row?.hasNavBar ?? false}
        isOpen={isOpen}
      >
        <SlotContents value={slotsOf(table)}>
          <RouteSwitch rows={rows} LoadError={Screen} />
        </SlotContents>
      </AppFrame>
      <ModalLayer key={table} modals={modalsOf(table)} />
    </OpenRoutesContext>
  );
}
