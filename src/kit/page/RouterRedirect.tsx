import { use } from 'react';
// biome-ignore lint/style/noRestrictedImports: this is the wrapper that other files use
import { Navigate, parsePath, useLocation } from 'react-router';
import { LeavingContext } from './LeavingContext';

/**
 * Redirects to another page, which replaces the current history entry. Stays mounted while the other page
 * loads. Redirects again only if the user returns here in the meantime.
 */
export function RouterRedirect({ to }: { to: string }) {
  const { key, pathname } = useLocation();
  const isLeaving = use(LeavingContext);
  return isLeaving || parsePath(to).pathname === pathname ? null : <Navigate key={key} to={to} replace />;
}
