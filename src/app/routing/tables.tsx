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
const withTexts = <Entry extends FeatureRow | FeatureModal | FeatureSlot>(
  entries: Entry[],
  texts: Feature['texts'],
): Entry[] =>
  texts
    ? entries.map((entry) => ({
        ...entry,
        ...('preload' in entry && {
          preload: () => Promise.all([entry.preload?.(), LanguageStore.load(texts)]),
        }),
        show: (params: never) => {
          const content = entry.show(params);
          return (
            content && (
              <>
                <FeatureTexts of={texts} />
                {content}
              </>
            )
          );
        },
      }))
    : entries;

export const rowsIn = (features: readonly Feature[], table: RouteTable): readonly FeatureRow[] =>
  features.flatMap(({ rows = [], texts }) => withTexts(rows.filter(isInTable(table)), texts));

export const preloadScreens = (rows: readonly RouteRow[]): Promise<unknown> =>
  Promise.all(rows.map(({ preload }) => preload?.().catch(console.warn)));

export const modalsIn = (features: readonly Feature[], table: RouteTable): readonly FeatureModal[] =>
  features.flatMap(({ modals = [], texts }) => withTexts(modals.filter(isInTable(table)), texts));

export const slotsIn = (features: readonly Feature[], table: RouteTable): readonly FeatureSlot[] =>
  features.flatMap(({ slots = [], texts }) => withTexts(slots.filter(isInTable(table)), texts));
