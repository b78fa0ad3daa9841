import { combineStores } from '@/lib/combineStores';
import { PostStore } from '../PostStore';

/** Ratings of the credentials of the group that is open in `PostStore`. */
export const VaultletStore = combineStores(() => PostStore.group.vaultlet);
