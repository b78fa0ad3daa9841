import { combineStores } from '@/lib/combineStores';
import { PostStore } from '../PostStore';

/** Credentials of the group that is open in `PostStore`. */
export const CryptoStore = combineStores(() => PostStore.group.credentials);
