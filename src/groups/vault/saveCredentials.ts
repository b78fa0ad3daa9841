import type { SecretType } from '@/services/groups/Group';
import { ToastStore } from '@/stores/ToastStore';
import { PostStore } from '../PostStore';

/** Saves what is typed for the open group. Whoever is at another one by then would take the good news for that. */
export async function saveCredentials(kind?: SecretType): Promise<boolean> {
  const { group } = PostStore;
  const isSaved = await group.credentials.setVault(kind);
  if (isSaved && String(group.id) === String(PostStore.id)) ToastStore.success('CryptoStore.setVault');
  return isSaved;
}
