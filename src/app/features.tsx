import auth from '@/auth/routes';
import checkout from '@/checkout/routes';
import groups from '@/groups/routes';
import { FeatureTexts } from '@/i18n/FeatureTexts';
import mfAuth from '@/mf-auth/routes';
import promo from '@/promo/routes';
import social from '@/social/routes';
import type { Feature, FeatureModal, FeatureRow, RouteTable } from '@/ui/page/Feature';

/** Everything that can be opened in the app. Where two rows fit an address, the earlier feature has it. */
export const features: readonly Feature[] = [auth, groups, checkout, social, promo, mfAuth];

const standsIn = (table: RouteTable) => (entry: { in?: readonly RouteTable[] }) =>
  (entry.in ?? ['normal', 'closedMarket', 'forcedPayout']).includes(table);

/** What a feature shows waits for the feature's texts. */
const withTexts = <Shown extends FeatureRow | FeatureModal>(
  shown: Shown[],
  texts: Feature['texts'],
): Shown[] =>
  texts
    ? shown.map((entry) => ({
        ...entry,
        show: (params) => (
          <>
            <FeatureTexts of={texts} />
            {entry.show(params)}
          </>
        ),
      }))
    : shown;

export const rowsOf = (table: RouteTable): readonly FeatureRow[] =>
  features.flatMap(({ rows = [], texts }) => withTexts(rows.filter(standsIn(table)), texts));

/** Brings the code of the screens to which most people of a table go. */
export function preloadScreens(table: RouteTable): void {
  for (const { preload } of rowsOf(table)) preload?.().catch(console.warn);
}

export const modalsOf = (table: RouteTable): readonly FeatureModal[] =>
  features.flatMap(({ modals = [], texts }) => withTexts(modals.filter(standsIn(table)), texts));
