import auth from '@/auth/routes';
import groups from '@/groups/guestRoutes';
import mfAuth from '@/mf-auth/routes';
import mfNetwork from '@/mf-network/guestRoutes';
import promo from '@/promo/guestRoutes';
import type { Feature } from '@/ui/page/Feature';

/**
 * What guests can open. They load the `routes.tsx` of these features only: one that is mostly for users has its rows for
 * guests in a `guestRoutes.tsx`.
 */
export const guestFeatures: readonly Feature[] = [auth, groups, promo, mfAuth, mfNetwork];
