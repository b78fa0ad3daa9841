import { use } from 'react';
// biome-ignore lint/style/noRestrictedImports: this is the wrapper that other files use
import { Navigate, parsePath, useLocation } from 'react-router';
import { LeavingContext } from './LeavingContext';

/**
 * Replaces the current page with another. The current page stays mounted until the next one has loaded. If
 * the user navigates to the current page again in the meantime, it redirects again. If the user has navigated
 * elsewhere, it doesn't.
 */
export function RouterRedirect({ to }: { to: string }) {
  const { key, pathname } = useLocation();
  const isLeaving = use(LeavingContext);
  return isLeaving || parsePath(to).pathname === pathname ? null : <Navigate key={key} to={to} replace />;
}
