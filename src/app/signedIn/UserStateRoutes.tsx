import { observer } from 'mobx-react-lite';
import { UserStore } from '@/stores/UserStore';
import { MainRoutes } from './MainRoutes';
import { RestrictedRoutes } from './RestrictedRoutes';

/** Which places are open depends on the user's state; a change of it takes effect at once. */
export const UserStateRoutes = observer(function UserStateRoutes() {
  if (UserStore.isInAClosedMarketCountry)
    return <RestrictedRoutes table="closedMarket" reason="Error.FeatureNotSupported" />;
  if (UserStore.isForcedPayout) return <RestrictedRoutes table="forcedPayout" reason="Error.MustPayout" />;
  return <MainRoutes />;
});
