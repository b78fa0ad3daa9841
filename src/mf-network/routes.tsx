import { useEffect } from 'react';
import { Navigate } from 'react-router';
import { hasPlace, networkPlace } from '@/kit/page/places';
import { useIsWide } from '@/kit/useIsWide';
import { address } from '@/lib/address';
import { dispatchPixel } from '@/services/pixel';
import { NavigationStore } from '@/stores/NavigationStore';
import { microFrontendScreen } from '@/ui/microFrontend/microFrontendScreen';
import type { Feature, FeatureRow } from '@/ui/page/Feature';
import { TrackingValue } from '@/ui/page/TrackingValue';
import { guestScreens, screens } from './screens';

const network = { name: '@mivelo/mf-network', config: () => import('@mivelo/mf-network') } as const;
const Network = microFrontendScreen({ ...network, basename: '/v2' });
const PublicNetwork = microFrontendScreen({ ...network, basename: '/public', public: true });

const HOME = '/v2/';

const below = (path: string | readonly string[]) => [path].flat().map((one) => `/v2${one}`);
const has = (path: string) => screens.some((screen) => [screen.path].flat().includes(path));

/** For who opens the app without asking for a place: what the home shows is on its way with its code. */
async function preloadHome() {
  const { route } = NavigationStore;
  const isOnWay = route === '/' || route === '/v2' || !hasPlace(route);
  if (isOnWay && networkPlace() === HOME) await Network.preload();
}

/** Notes, for who signs up from here, that they came to look around. */
function LookingAround() {
  useEffect(() => dispatchPixel('Public-Network-Redirect-Test'), []);
  return (
    <>
      <TrackingValue name="skipOnBoarding" value />
      <TrackingValue name="experiment" value={{ name: 'PUBLIC_NETWORK', variant: 'B' }} />
      <PublicNetwork />
    </>
  );
}

/** Wide screens have no public network: who comes there signs in. */
const ForGuests = () => (useIsWide() ? <Navigate to="/" replace /> : <LookingAround />);

const onlyIf = (isBuilt: boolean, ...rows: FeatureRow[]): FeatureRow[] => (isBuilt ? rows : []);

/** Groups and people to discover. What the main app has for it leads here by `orNetwork`. */
export default {
  rows: [
    {
      in: ['normal'],
      path: '/v2/post/:id',
      exact: true,
      show: ({ id = '' }) => <Navigate to={address`/post/${id}`} replace />,
    },
    ...screens.map(
      ({ path, exact, hasNavBar }): FeatureRow => ({
        in: ['normal'],
        path: below(path),
        exact,
        hasNavBar,
        ...(path === '/' && { preload: preloadHome }),
        show: () => <Network />,
      }),
    ),
    ...onlyIf(has('/'), {
      in: ['normal'],
      path: ['/v2', '/home/v2'],
      isRest: true,
      show: () => <Navigate to={HOME} replace />,
    }),
    ...onlyIf(guestScreens.length > 0, { in: ['guest'], path: '/public', show: () => <ForGuests /> }),
  ],
} satisfies Feature;
