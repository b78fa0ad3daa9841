import { useEffect } from 'react';
import { NavigationStore } from '@/stores/NavigationStore';

interface Props {
  to?: string;
  /** The part of the current route to leave out, such as "/chat". */
  replace?: string;
}

/**
 * Leaves the current screen for another as soon as it is shown, unless the user has to finish it. `RouterRedirect` leads on in
 * any case, also where there are no stores.
 */
export function Redirect({ to, replace }: Props) {
  useEffect(() => {
    NavigationStore.redirect(to, replace);
  }, [to, replace]);
  return null;
}
