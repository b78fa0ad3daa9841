import { use } from 'react';
// biome-ignore lint/style/noRestrictedImports: this is where it is made to lead on each time
import { Navigate, parsePath, useLocation } from 'react-router';
import { LeavingContext } from './LeavingContext';

/**
 * Leads to another page, which takes the place of this one. This one stays until the other can be shown: whoever asks for it
 * again meanwhile is led on again, and whoever has gone elsewhere isn't led back.
 */
export function RouterRedirect({ to }: { to: string }) {
  const { key, pathname } = useLocation();
  const isLeaving = use(LeavingContext);
  return isLeaving || parsePath(to).pathname === pathname ? null : <Navigate key={key} to={to} replace />;
}
