import { useUserRiskManagement } from '../data/userHooks';
import { isRouteOpen } from '../page/openRoutes';

export interface CreateGroupProps {
  navigateToUrl: (url: string) => void;
  onCannotCreatePost?: () => void;
}

/**
 * Click handler of a button that creates a group, or undefined if the app has no page for new groups. While
 * the user's permissions are loading, the page opens anyway, and the back end checks them.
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
