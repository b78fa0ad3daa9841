import { useEffect } from 'react';
import { NavigationStore } from '@/stores/NavigationStore';

interface Props {
  to?: string;
  /** Part of the current route to remove, such as "/chat". */
  replace?: string;
}

/**
 * Navigates to another screen on mount, unless the user has to finish the current one. `RouterRedirect`
 * always redirects, and works without the stores.
 */
export function Redirect({ to, replace }: Props) {
  useEffect(() => {
    NavigationStore.redirect(to, replace);
  }, [to, replace]);
  return null;
}
