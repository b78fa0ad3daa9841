import { matchPath, type Params } from 'react-router';

export interface RowPattern {
  /** Patterns of the path. A row without a pattern matches every path. */
  path?: string | readonly string[];
  /** Whether a pattern has to match the whole path. By default, it only has to match the first segments. */
  exact?: boolean;
  /** Fallback for unknown paths below `path`, which redirects to an existing page. */
  isFallback?: boolean;
}

/** Decodes a path parameter. Malformed ones stay as they are. */
function decodeParameter(value: string | undefined): string | undefined {
  try {
    return value && decodeURIComponent(value);
  } catch {
    return value;
  }
}

export function matchRow({ path, exact = false }: RowPattern, pathname: string): Params | undefined {
  if (path === undefined) return {};
  for (const pattern of [path].flat()) {
    const match = matchPath({ path: pattern, end: exact }, pathname);
    if (match)
      return Object.fromEntries(
        Object.entries(match.params).map(([name, value]) => [name, decodeParameter(value)]),
      );
  }
  return undefined;
}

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

/** Whether a path has a page, and not only a fallback row. Check this before linking to it. */
export function hasPage(rows: readonly RowPattern[], pathname: string): boolean {
  const match = findRow(rows, pathname);
  return match !== undefined && !match.row.isFallback;
}
