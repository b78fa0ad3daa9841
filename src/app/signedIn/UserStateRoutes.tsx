import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { queuePrompt } from '@/device/promptQueue';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { findRow } from '@/lib/matchRow';
import { RequirementsStore } from '@/stores/money/RequirementsStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import type { ONBOARDED_TABLES, RouteRow } from '@/ui/page/Feature';
import { rowsOf } from '../features';
import { SignedInRedirect } from '../landing/SignedInRedirect';
import { FramedRoutes } from './FramedRoutes';
import { restrictedFallback } from './restrictedFallback';

type Table = (typeof ONBOARDED_TABLES)[number];

const VERIFICATION = '/verification/';

/** Rows for paths that the table doesn't contain. */
const fallbacks: Record<Table, () => RouteRow> = {
  normal: () => ({ plain: true, hasNavBar: true, show: () => <SignedInRedirect /> }),
  closedMarket: () => restrictedFallback('closedMarket', 'Error.FeatureNotSupported'),
  forcedPayout: () => restrictedFallback('forcedPayout', 'Error.MustPayout'),
  missingData: () => ({ plain: true, show: () => <RouterRedirect to={VERIFICATION} /> }),
};

function currentTable(): Table {
  if (UserStore.isInAClosedMarketCountry) return 'closedMarket';
  if (UserStore.isForcedPayout) return 'forcedPayout';
  return RequirementsStore.shouldAddInfo && isRouteOpen(VERIFICATION) ? 'missingData' : 'normal';
}

/**
 * Selects the route table by the user's state. A change that opens more pages applies immediately, and so
 * does any change once the missing data has been entered. A later restriction waits until no dialog is open
 * and the user is on a main page, so that no input is lost.
 */
export const UserStateRoutes = observer(function UserStateRoutes() {
  const requiredTable = currentTable();
  const [table, setTable] = useState(requiredTable);
  const opensMore = requiredTable === 'normal' || table === 'missingData';
  if (requiredTable !== table && opensMore) setTable(requiredTable);

  useEffect(() => {
    if (requiredTable === table) return;
    return queuePrompt('restriction', {
      // Applies the restriction before other prompts open, as these may lead to pages that are now closed.
      isExpected: true,
      isDue: () => findRow(rowsOf(table), NavigationStore.route)?.row.hasNavBar,
      open: () => {
        setTable(requiredTable);
        return false;
      },
    });
  }, [requiredTable, table]);

  return <FramedRoutes table={table} fallback={fallbacks[table]()} />;
});
