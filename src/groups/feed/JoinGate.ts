import { trackPresence } from '@/device/trackPresence';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { isGroupHidden, OTHER_MARKET } from '@/services/groups/isGroupHidden';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { HomeGroups } from './HomeGroups';

/** Who may ask to join a group. */
export const JoinGate = createStore(
  class JoinGate extends BaseStore {
    /** Groups that an invitation leads into, by id, as far as the user has opened them. */
    invitedTo!: Partial<Record<string, boolean>>;

    override factory() {
      this.invitedTo = {};
    }

    /**
     * The gate before a request to join. Where a group takes none, it says so and leads to `others`; without an answer the
     * service itself will decide. Whoever has left meanwhile has changed their mind, and is led nowhere.
     */
    async checkIfUserShouldJoinGroup(
      postId: number,
      others: string,
      isWanted = trackPresence(),
    ): Promise<boolean> {
      const isHidden = !this.invitedTo[postId] && (await isGroupHidden(postId));
      if (!isWanted()) return false;
      if (!isHidden) return true;
      ToastStore.error(isHidden === OTHER_MARKET ? `Server.${OTHER_MARKET}` : 'Post.CantReceiveRequests');
      // The list that offered it is out of date.
      if (!HomeGroups.network.isIdle) void HomeGroups.network.refresh();
      NavigationStore.stack(others);
      return false;
    }
  },
);
