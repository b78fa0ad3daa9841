import { FeatureTexts } from '@/i18n/FeatureTexts';
import { LanguageStore } from '@/i18n/LanguageStore';
import {
  type Feature,
  type FeatureModal,
  type FeatureRow,
  type FeatureSlot,
  type RouteRow,
  type RouteTable,
  VERIFIED_TABLES,
} from '@/ui/page/Feature';

const isInTable =
  (table: RouteTable) =>
  ({ in: tables = VERIFIED_TABLES }: { in?: readonly RouteTable[] }) =>
    tables.includes(table);

/** Loads the feature's texts before its screens, modals and slots are rendered. */
const withTexts = <Shown extends FeatureRow | FeatureModal | FeatureSlot>(
  shown: Shown[],
  texts: Feature['texts'],
): Shown[] =>
  texts
    ? shown.map((entry) => ({
        ...entry,
        ...('preload' in entry && {
          preload: () => Promise.all([entry.preload?.(), LanguageStore.load(texts)]),
        }),
        show: (params: never) => {
          const shown = entry.show(params);
          return (
            shown && (
              <>
                <FeatureTexts of={texts} />
                {shown}
              </>
            )
          );
        },
      }))
    : shown;

export const rowsIn = (features: readonly Feature[], table: RouteTable): readonly FeatureRow[] =>
  features.flatMap(({ rows = [], texts }) => withTexts(rows.filter(isInTable(table)), texts));

export const preloadScreens = (rows: readonly RouteRow[]): Promise<unknown> =>
  Promise.all(rows.map(({ preload }) => preload?.().catch(console.warn)));

export const modalsIn = (features: readonly Feature[], table: RouteTable): readonly FeatureModal[] =>
  features.flatMap(({ modals = [], texts }) => withTexts(modals.filter(isInTable(table)), texts));

export const slotsIn = (features: readonly Feature[], table: RouteTable): readonly FeatureSlot[] =>
  features.flatMap(({ slots = [], texts }) => withTexts(slots.filter(isInTable(table)), texts));
