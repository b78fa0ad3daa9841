// biome-ignore lint/style/noRestrictedImports: this is where it is made to lead on each time
import { Navigate, parsePath, useLocation } from 'react-router';

/**
 * Leads to another page, which takes the place of this one. This one stays until the other can be shown: whoever asks for it
 * again meanwhile is led on again.
 */
export function RouterRedirect({ to }: { to: string }) {
  const { key, pathname } = useLocation();
  return parsePath(to).pathname === pathname ? null : <Navigate key={key} to={to} replace />;
}
