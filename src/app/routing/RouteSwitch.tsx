import type { ReactNode } from 'react';
import { type Params, useLocation } from 'react-router';
import { findRow, type RowPattern } from './matchRow';
import { TrackedRoute } from './TrackedRoute';

export interface RouteRow extends RowPattern {
  show: (params: Params) => ReactNode;
  /** The page-view event that showing the row raises. */
  pixelName?: string;
  pixelData?: Record<string, unknown>;
  /** A plain row has no error boundary, loading bar or event of its own. */
  plain?: boolean;
}

/** Shows the first row of a table that fits the address. */
export function RouteSwitch({ rows }: { rows: readonly RouteRow[] }) {
  const found = findRow(rows, useLocation().pathname);
  if (!found) return null;
  const { row, params } = found;
  if (row.plain) return row.show(params);
  return (
    <TrackedRoute pixelName={row.pixelName} pixelData={{ ...row.pixelData, ...params }}>
      {row.show(params)}
    </TrackedRoute>
  );
}
