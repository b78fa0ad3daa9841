import { useUserRiskManagement } from '../data/userHooks';
import { isRouteOpen } from '../page/openRoutes';

export interface CreateGroupProps {
  navigateToUrl: (address: string) => void;
  onCannotCreatePost?: () => void;
}

/**
 * Click handler of a "create" button, or undefined if the app has no page for that. Doesn't wait for the
 * user's permissions: until they have loaded, the page opens and the back end has to refuse.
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
