import type { SecretType } from '@/services/groups/Group';
import { ToastStore } from '@/stores/ToastStore';
import { nameGroupIfLeft } from '../nameGroupIfLeft';
import { PostStore } from '../PostStore';

/** Saves what is typed for the open group. Whoever is at another one by then would take the good news for that. */
export async function saveCredentials(kind?: SecretType): Promise<boolean> {
  const { group } = PostStore;
  if (!(await group.credentials.setVault(kind))) return nameGroupIfLeft(group);
  if (String(group.id) === String(PostStore.id)) ToastStore.success('CryptoStore.setVault');
  return true;
}
