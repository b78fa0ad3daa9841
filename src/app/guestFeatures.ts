import auth from '@/auth/routes';
import groups from '@/groups/guestRoutes';
import mfAuth from '@/mf-auth/routes';
import mfNetwork from '@/mf-network/guestRoutes';
import promo from '@/promo/guestRoutes';
import type { Feature } from '@/ui/page/Feature';
import welcome from '@/welcome/routes';

/**
 * What guests can open. They load the `routes.tsx` of these features only: one that is mostly for users has its rows for
 * guests in a `guestRoutes.tsx`.
 */
export const guestFeatures: readonly Feature[] = [auth, groups, promo, mfAuth, mfNetwork];

/** What is known of pages before it is known who is there: whoever begins on one of these is not to come back to it. */
export const firstRows = [...guestFeatures, welcome].flatMap(({ rows = [] }) => rows);
