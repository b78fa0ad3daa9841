import { BaseStore, createStore } from '@/lib/BaseStore';
import { isGroupHidden } from '@/services/groups/isGroupHidden';
import { isStillHere } from '@/stores/isStillHere';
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
     * service itself will decide. Whoever wants something else meanwhile is led nowhere.
     */
    async checkIfUserShouldJoinGroup(
      postId: number,
      others: string,
      isWanted = isStillHere(),
    ): Promise<boolean> {
      if (this.invitedTo[postId] || !(await isGroupHidden(postId))) return true;
      if (!isWanted()) return false;
      ToastStore.error('Post.CantReceiveRequests');
      // The list that offered it is out of date.
      if (!HomeGroups.network.isIdle) void HomeGroups.network.refresh();
      NavigationStore.stack(others);
      return false;
    }
  },
);
