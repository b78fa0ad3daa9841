import auth from '@/auth/routes';
import mfAuth from '@/mf-auth/routes';
import type { Feature, FeatureModal, FeatureRow, RouteTable } from '@/ui/page/Feature';

/** Everything that can be opened in the app. Where two rows fit an address, the earlier feature has it. */
export const features: readonly Feature[] = [auth, mfAuth];

const standsIn = (table: RouteTable) => (entry: { in?: readonly RouteTable[] }) =>
  (entry.in ?? ['normal', 'closedMarket', 'forcedPayout']).includes(table);

export const rowsOf = (table: RouteTable): FeatureRow[] =>
  features.flatMap(({ rows = [] }) => rows).filter(standsIn(table));

export const modalsOf = (table: RouteTable): FeatureModal[] =>
  features.flatMap(({ modals = [] }) => modals).filter(standsIn(table));
