import type { ComponentType } from 'react';
import { findRow, type RowPattern } from '@/lib/matchRow';
import type { Dictionary } from '@/lib/translation/dictionary';
import type { Fetcher } from '@/services/createFetch';
import type { TextFiles } from './MicroFrontendTexts';

export interface Prefetch<Result = unknown> {
  path: string;
  fetcher: Fetcher;
  response: Promise<Result>;
  requestedAt: number;
}

/**
 * Sends the first request of a screen in advance. Path and fetcher have to be those of the screen's data
 * hook.
 */
export function prefetch<Result>(path: string, fetcher: Fetcher): Prefetch<Result> {
  const request = fetcher<Result>(path);
  // The screen handles the error.
  request.catch(() => undefined);
  return { path, fetcher, response: request, requestedAt: Date.now() };
}

/** Route of a micro-frontend. The first one that matches the path is shown. */
export interface ScreenRow extends RowPattern {
  /**
   * Path relative to where the host mounts the micro-frontend, e.g. "/profile/:id". Matches everything below
   * it, too.
   */
  path: string | readonly string[];
  /**
   * Module with the screen as its default export. The screen reads its route parameters with
   * `useScreenParams`.
   */
  code: () => Promise<{ default: ComponentType }>;
  /** First requests of the screen, sent while its code loads. */
  prefetches?: () => Promise<readonly Prefetch[]>;
  /** Texts that only some screens need. */
  texts?: TextFiles<Dictionary> | readonly TextFiles<Dictionary>[];
}

/** Returns the row that matches the path of the page's URL, for a micro-frontend mounted at `basename`. */
export function findScreen<Row extends RowPattern>(
  rows: readonly Row[],
  basename: string,
  { pathname }: { pathname: string } = window.location,
): Row | undefined {
  const base = basename.replace(/\/$/, '');
  if (!`${pathname}/`.startsWith(`${base}/`)) return undefined;
  return findRow(rows, pathname.slice(base.length) || '/')?.row;
}
