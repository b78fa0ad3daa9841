import { useLocation } from 'react-router';
import { findRow } from '@/lib/matchRow';
import type { RouteRow } from '@/ui/page/Feature';
import type { Substitute } from '../errors/crashFallback';
import { TrackedRoute } from './TrackedRoute';

interface RouteSwitchProps {
  rows: readonly RouteRow[];
  Lost?: Substitute;
}

/** Shows the first row of a table that fits the address. */
export function RouteSwitch({ rows, Lost }: RouteSwitchProps) {
  const found = findRow(rows, useLocation().pathname);
  if (!found) return null;
  const { row, params } = found;
  if (row.plain) return row.show(params);
  return <TrackedRoute row={row} params={params} Lost={Lost} />;
}
