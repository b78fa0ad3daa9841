import { observable, runInAction } from 'mobx';
import type { Params } from 'react-router';
import { blockPromptsWhile } from '@/device/promptQueue';
import type { TextKey } from '@/i18n/Texts';
import { findRow, matchRow, type RowPattern } from '@/lib/matchRow';
import { dispatchPixel } from '@/services/pixel';
import { settings } from '@/services/settings';
import type { HeaderType } from './AppEnums';

export interface PageRow extends RowPattern {
  /**
   * Title in the page and in the header of phones. 'own' if the page sets its title from its content. Before
   * that, top-level pages show their name from the navigation bar.
   */
  title?: TextKey | 'own';
  /** Defaults to the header of most pages. */
  header?: HeaderType;
  /** Fills the window, without header and navigation bar. */
  isFullScreen?: boolean;
  /** On wide screens the page has its own header and navigation. */
  hasOwnNavigation?: boolean;
  /** The header has no shadow, because the page continues it, for example with tabs. */
  noShadow?: boolean;
  /** Part of a flow such as a payment, during which no prompts open. */
  blocksPrompts?: boolean;
  /** Name of the only prompt that may open despite `blocksPrompts`. */
  prompt?: string;
  /** Page-view event, sent when the row is shown. */
  pixelName?: string;
  pixelData?: Record<string, unknown>;
  /** Returns the page to which this one would redirect, so that navigation can open it directly. */
  shortcut?: (params: Params) => string | undefined;
  /** Intermediate page that leads to the requested one, which stays stored meanwhile. */
  isIntermediate?: boolean;
  /**
   * Like `isIntermediate`. In addition, users aren't redirected to this page or those below it after signing
   * in.
   */
  noRedirectTarget?: boolean;
}

const pages = observable.box<readonly PageRow[]>([], { deep: false });

/**
 * Sets the properties of all pages. Called first with the pages needed at the start, then with those of all
 * features.
 */
export const setPageRows = (rows: readonly PageRow[]): void => runInAction(() => pages.set(rows));

export const pageRowOf = (pathname: string): PageRow | undefined => findRow(pages.get(), pathname)?.row;

/**
 * Returns the address to which a page would redirect, or the same address. Also sends the page-view event of
 * a skipped page.
 */
export function shortcutFrom(url: string): string {
  // Addresses with a query or hash aren't skipped, because their page has to pass these on.
  const match = /[?#]/.test(url) ? undefined : findRow(pages.get(), url);
  if (!match) return url;
  const { row, params } = match;
  const path = row.shortcut?.(params);
  if (path && row.pixelName) dispatchPixel(row.pixelName, { ...row.pixelData, ...params });
  return path ?? url;
}

export const canReturnTo = (pathname: string): boolean =>
  !pages.get().some(({ noRedirectTarget, path }) => noRedirectTarget && matchRow({ path }, pathname));

blockPromptsWhile((name) => {
  const page = pageRowOf(window.location.pathname.slice(settings.BASENAME.length));
  return Boolean(page?.blocksPrompts) && page?.prompt !== name;
});
