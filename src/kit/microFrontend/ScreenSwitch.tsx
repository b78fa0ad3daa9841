import type { ComponentType } from 'react';
import { Route, Routes, useLocation } from 'react-router';
import { findRow, type RowPattern } from '../page/matchRow';

export interface ShownRow extends RowPattern {
  path: string;
  Screen: ComponentType & { preload?: () => Promise<unknown> };
}

/** Shows the first row of a table that fits the address. */
export function ScreenSwitch({ rows }: { rows: readonly ShownRow[] }) {
  const row = findRow(rows, useLocation().pathname)?.row;
  if (!row) return null;
  const { path, exact, Screen } = row;
  return (
    <Routes>
      <Route path={exact ? path : `${path.replace(/\/$/, '')}/*`} element={<Screen />} />
    </Routes>
  );
}
