import { joinStores } from '@/lib/joinStores';
import { PostStore } from '../PostStore';

/** What is known of the open group's credentials. */
export const VaultletStore = joinStores(() => PostStore.group.vaultlet);
