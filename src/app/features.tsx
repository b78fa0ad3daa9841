import account from '@/account/routes';
import auth from '@/auth/routes';
import card from '@/card/routes';
import checkout from '@/checkout/routes';
import create from '@/create/routes';
import groups from '@/groups/routes';
import mfAuth from '@/mf-auth/routes';
import mfNetwork from '@/mf-network/routes';
import mfStore from '@/mf-store/routes';
import payout from '@/payout/routes';
import promo from '@/promo/routes';
import social from '@/social/routes';
import type { Feature, RouteTable } from '@/ui/page/Feature';
import wallet from '@/wallet/routes';
import welcome from '@/welcome/routes';
import { modalsIn, rowsIn, slotsIn } from './routing/tables';

/**
 * All features of the app. If two routes match an address, the earlier feature wins. Features with routes for
 * guests must also be listed in `guestFeatures.ts`.
 */
export const features: readonly Feature[] = [
  auth,
  mfNetwork,
  groups,
  card,
  checkout,
  create,
  social,
  wallet,
  payout,
  promo,
  welcome,
  mfAuth,
  mfStore,
  // Must be last: its route with an optional section would also match addresses of the wallet and the
  // devices.
  account,
];

/** Caches the result per table, so that rows keep their identity across renders. */
function cachedByTable<Entries>(build: (table: RouteTable) => Entries): (table: RouteTable) => Entries {
  const entriesByTable = new Map<RouteTable, Entries>();
  return (table) => {
    const entries = entriesByTable.get(table) ?? build(table);
    entriesByTable.set(table, entries);
    return entries;
  };
}

export const rowsOf = cachedByTable((table) => rowsIn(features, table));
export const modalsOf = cachedByTable((table) => modalsIn(features, table));
export const slotsOf = cachedByTable((table) => slotsIn(features, table));
