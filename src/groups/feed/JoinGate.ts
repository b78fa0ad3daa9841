import { trackPresence } from '@/device/trackPresence';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { isGroupHidden, OTHER_MARKET } from '@/services/groups/isGroupHidden';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { HomeGroups } from './HomeGroups';

export const JoinGate = createStore(
  class JoinGate extends BaseStore {
    /** Whether the user is invited, by the id of each group that has loaded. */
    invitedTo!: Partial<Record<string, boolean>>;

    override factory() {
      this.invitedTo = {};
    }

    /**
     * Returns whether the user can send a request to join. If the group takes no requests, shows the reason
     * and opens the path `fallbackPath`. Returns true if the check fails, as the service checks again, and
     * false if the user has left the page meanwhile.
     */
    async checkIfUserShouldJoinGroup(
      postId: number,
      fallbackPath: string,
      isPresent = trackPresence(),
    ): Promise<boolean> {
      const isHidden = !this.invitedTo[postId] && (await isGroupHidden(postId));
      if (!isPresent()) return false;
      if (!isHidden) return true;
      ToastStore.error(isHidden === OTHER_MARKET ? `Server.${OTHER_MARKET}` : 'Post.CantReceiveRequests');
      if (!HomeGroups.network.isIdle) void HomeGroups.network.refresh();
      NavigationStore.stack(fallbackPath);
      return false;
    }
  },
);
