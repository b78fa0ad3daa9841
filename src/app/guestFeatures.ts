import auth from '@/auth/routes';
import groups from '@/groups/guestRoutes';
import mfAuth from '@/mf-auth/routes';
import mfNetwork from '@/mf-network/guestRoutes';
import promo from '@/promo/guestRoutes';
import type { Feature } from '@/ui/page/Feature';
import welcome from '@/welcome/routes';

/**
 * Features with routes for guests. Features that are mainly for signed-in users keep their guest routes in a
 * separate `guestRoutes.tsx`, so that guests needn't load the others.
 */
export const guestFeatures: readonly Feature[] = [auth, groups, promo, mfAuth, mfNetwork];

/**
 * Page settings that are needed before the session is known, for example to avoid redirecting back to the
 * log-in.
 */
export const firstRows = [...guestFeatures, welcome].flatMap(({ rows = [] }) => rows);
