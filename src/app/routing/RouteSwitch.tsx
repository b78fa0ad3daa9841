import { Fragment } from 'react';
import { useLocation } from 'react-router';
import { findRow } from '@/lib/matchRow';
import type { RouteRow } from '@/ui/page/Feature';
import type { LoadErrorFallback } from '../errors/crashFallback';
import { TrackedRoute } from './TrackedRoute';

interface RouteSwitchProps {
  rows: readonly RouteRow[];
  LoadError?: LoadErrorFallback;
}

export function RouteSwitch({ rows, LoadError }: RouteSwitchProps) {
  const match = findRow(rows, useLocation().pathname);
  if (!match) return null;
  const { row, params } = match;
  // The key resets the component state between pages.
  const screen = <Fragment key={row.screen ?? String(row.path)}>{row.show(params)}</Fragment>;
  if (row.plain) return screen;
  return (
    <TrackedRoute row={row} params={params} LoadError={LoadError}>
      {screen}
    </TrackedRoute>
  );
}
