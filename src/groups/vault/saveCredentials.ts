import type { SecretType } from '@/services/groups/Group';
import { ToastStore } from '@/stores/ToastStore';
import { addToastGroupIfLeft } from '../addToastGroupIfLeft';
import { PostStore } from '../PostStore';

/**
 * Saves the changes to the credentials of the open group. Shows a success message only if the group is still
 * open.
 */
export async function saveCredentials(kind?: SecretType): Promise<boolean> {
  const { group } = PostStore;
  if (!(await group.credentials.setVault(kind))) return addToastGroupIfLeft(group);
  if (String(group.id) === String(PostStore.id)) ToastStore.success('CryptoStore.setVault');
  return true;
}
