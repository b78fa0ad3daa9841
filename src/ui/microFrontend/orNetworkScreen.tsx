import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import type { Params } from 'react-router';
import { useVariantOf } from '@/kit/experiments/Experiment';
import { knownVariant } from '@/kit/experiments/ExperimentsProvider';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { isWide } from '@/kit/isWide';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { UserStore } from '@/stores/UserStore';
import type { RouteRow } from '../page/Feature';

const EXPERIMENT = 'MF_NETWORK_DESKTOP';

interface ChoiceProps {
  network: ReactNode;
  children: ReactNode;
}

/**
 * Keeps the variant of the first render, so that a later change doesn't redirect users from an open screen.
 */
function ByVariant({ network, children }: ChoiceProps) {
  const variant = useVariantOf(EXPERIMENT, { shouldSuspend: true });
  const [isInNetwork] = useState(variant === 'B');
  return isInNetwork ? network : children;
}

const Choice = observer(function Choice({ path, network, children }: ChoiceProps & { path: string }) {
  const isWide = useIsWide();
  if (!isRouteOpen(path) || UserStore.isInAClosedMarketCountry) return children;
  if (!isWide) return network;
  return <ByVariant network={network}>{children}</ByVariant>;
});

const opensInNetwork = (path: string): boolean =>
  isRouteOpen(path) && !UserStore.isInAClosedMarketCountry && (!isWide() || knownVariant(EXPERIMENT) === 'B');

/**
 * For routes whose screen also exists in the network micro-frontend. Phones are redirected to it, wide
 * screens only in variant B of the experiment. Otherwise, for example in closed markets, `show` renders the
 * main app's screen. `redirect` replaces the default redirect to `pathOf`.
 */
export const orNetworkScreen = (
  show: (params: Params) => ReactNode,
  pathOf: (params: Params) => string,
  redirect?: ReactNode,
): Pick<RouteRow, 'show' | 'shortcut'> => ({
  show(params) {
    const path = pathOf(params);
    return (
      <Choice path={path} network={redirect ?? <RouterRedirect to={path} />}>
        {show(params)}
      </Choice>
    );
  },
  shortcut(params) {
    const path = pathOf(params);
    return !redirect && opensInNetwork(path) ? path : undefined;
  },
});
