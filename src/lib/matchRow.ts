import { matchPath, type Params } from 'react-router';

export interface RowPattern {
  /** One address pattern or several; without one the row matches every address. */
  path?: string | readonly string[];
  /** The whole path has to match; otherwise its leading segments are enough. */
  exact?: boolean;
  /** Only catches what isn't built below its path, and leads on from there. */
  isRest?: boolean;
}

/** A value as it was before it became part of an address. */
function decoded(value: string | undefined): string | undefined {
  try {
    return value && decodeURIComponent(value);
  } catch {
    return value;
  }
}

/** The parameters of the first pattern that fits the path, or nothing. */
export function matchRow({ path, exact = false }: RowPattern, pathname: string): Params | undefined {
  if (path === undefined) return {};
  for (const pattern of [path].flat()) {
    const match = matchPath({ path: pattern, end: exact }, pathname);
    if (match)
      return Object.fromEntries(Object.entries(match.params).map(([name, value]) => [name, decoded(value)]));
  }
  return undefined;
}

/** Tables of addresses are read from the top: the first row that fits is shown. */
export function findRow<Row extends RowPattern>(
  rows: readonly Row[],
  pathname: string,
): { row: Row; params: Params } | undefined {
  for (const row of rows) {
    const params = matchRow(row, pathname);
    if (params) return { row, params };
  }
  return undefined;
}

/** Whether an address has a page of its own, so that something may link to it. */
export function hasPage(rows: readonly RowPattern[], pathname: string): boolean {
  const found = findRow(rows, pathname);
  return found !== undefined && !found.row.isRest;
}
