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
 * Everything that users can open. Where two rows fit an address, the earlier feature has it. What guests can open is
 * listed in `guestFeatures.ts`.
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
  // The last one: its address with a part to name would take those of the wallet and the devices.
  account,
];

export const rowsOf = (table: RouteTable) => rowsIn(features, table);
export const modalsOf = (table: RouteTable) => modalsIn(features, table);
export const slotsOf = (table: RouteTable) => slotsIn(features, table);
