import { useUserRiskManagement } from '../data/userHooks';
import { isRouteOpen } from '../page/openRoutes';

export interface CreateGroupProps {
  /** Goes to an address of the host. */
  navigateToUrl: (address: string) => void;
  /** Somebody who may not create groups has asked to. */
  onCannotCreatePost?: () => void;
}

/**
 * What a "create" control does; nothing while groups can't be created in this app. A bar doesn't wait for the answer whether
 * the user may: until it is there the way is open, and the back end has the last word.
 */
export function useCreateGroup({
  navigateToUrl,
  onCannotCreatePost,
}: CreateGroupProps): (() => void) | undefined {
  const risk = useUserRiskManagement({ suspense: false });
  if (!isRouteOpen('/create')) return undefined;
  return () => {
    if (risk?.createNewGroup === false) onCannotCreatePost?.();
    else navigateToUrl('/create');
  };
}
