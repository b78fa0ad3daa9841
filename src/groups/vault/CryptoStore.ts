import { joinStores } from '@/lib/joinStores';
import { PostStore } from '../PostStore';

/** The credentials of the open group. */
export const CryptoStore = joinStores(() => PostStore.group.credentials);
