import { combineStores } from '@/lib/combineStores';
import { PostStore } from '../PostStore';

/** The credentials of the open group. */
export const CryptoStore = combineStores(() => PostStore.group.credentials);
