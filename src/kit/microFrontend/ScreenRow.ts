import type { ComponentType } from 'react';
import { findRow, type RowPattern } from '@/lib/matchRow';
import type { Dictionary } from '@/lib/translation/dictionary';
import type { Fetcher } from '@/services/createFetch';
import type { TextFiles } from './MicroFrontendTexts';

export interface Prefetch<Answer = unknown> {
  path: string;
  fetcher: Fetcher;
  answer: Promise<Answer>;
  askedAt: number;
}

/** Asks at once what a data hook of a screen will want to know, in the same words. */
export function prefetch<Answer>(path: string, fetcher: Fetcher): Prefetch<Answer> {
  const answer = fetcher<Answer>(path);
  // Its screen will say so.
  answer.catch(() => undefined);
  return { path, fetcher, answer, askedAt: Date.now() };
}

/** A screen of a micro-frontend. The first row that fits an address is shown. */
export interface ScreenRow extends RowPattern {
  /** Below the place where the host mounts it, with all that lies below: "/profile/:id". */
  path: string | readonly string[];
  /** The screen is the default export. It reads the parameters of its address with `useScreenParams`. */
  code: () => Promise<{ default: ComponentType }>;
  /** What it asks first: the answers are on their way together with its code. */
  prefetches?: () => Promise<readonly Prefetch[]>;
  /** Texts that not every screen needs. */
  texts?: TextFiles<Dictionary> | readonly TextFiles<Dictionary>[];
}

/** The row that an address of the page belongs to, in the table of a micro-frontend that is mounted at `basename`. */
export function findScreen<Row extends RowPattern>(
  rows: readonly Row[],
  basename: string,
  { pathname }: { pathname: string } = window.location,
): Row | undefined {
  const base = basename.replace(/\/$/, '');
  if (!`${pathname}/`.startsWith(`${base}/`)) return undefined;
  return findRow(rows, pathname.slice(base.length) || '/')?.row;
}
