import { combineStores } from '@/lib/combineStores';
import { PostStore } from '../PostStore';

/** What is known of the open group's credentials. */
export const VaultletStore = combineStores(() => PostStore.group.vaultlet);
