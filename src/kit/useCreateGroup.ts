import { useUserRiskManagement } from './data/userHooks';

export interface CreateGroupProps {
  /** Goes to an address of the host. */
  navigateToUrl: (address: string) => void;
  /** Somebody who may not create groups has asked to. */
  onCannotCreatePost?: () => void;
}

/**
 * What a "create" control does. A bar doesn't wait for the answer whether the user may: until it is there the way is
 * open, and the back end has the last word.
 */
export function useCreateGroup({ navigateToUrl, onCannotCreatePost }: CreateGroupProps): () => void {
  const risk = useUserRiskManagement({ suspense: false });
  return () => {
    if (risk?.createNewGroup === false) onCannotCreatePost?.();
    else navigateToUrl('/create');
  };
}
