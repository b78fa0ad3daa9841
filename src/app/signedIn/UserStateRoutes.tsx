import { observer } from 'mobx-react-lite';
import { hasPlace } from '@/kit/page/places';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { RequirementsStore } from '@/stores/money/RequirementsStore';
import { UserStore } from '@/stores/UserStore';
import { FramedRoutes } from './FramedRoutes';
import { MainRoutes } from './MainRoutes';
import { RestrictedRoutes } from './RestrictedRoutes';

/** Where the user hands in what is missing. */
const VERIFICATION = '/verification/';
const toVerification = { plain: true, show: () => <RouterRedirect to={VERIFICATION} /> };

/** Which places are open depends on the user's state; a change of it takes effect at once. */
export const UserStateRoutes = observer(function UserStateRoutes() {
  if (UserStore.isInAClosedMarketCountry)
    return <RestrictedRoutes table="closedMarket" reason="Error.FeatureNotSupported" />;
  if (UserStore.isForcedPayout) return <RestrictedRoutes table="forcedPayout" reason="Error.MustPayout" />;
  if (RequirementsStore.shouldAddInfo && hasPlace(VERIFICATION)) {
    return <FramedRoutes table="missingData" fallback={toVerification} />;
  }
  return <MainRoutes />;
});
