import { groupListsChanged } from '@/services/groups/groupLists';
import { UserStore } from '@/stores/UserStore';

/** After whatever changes a group or the user's place in it. */
export function groupsChanged(): void {
  groupListsChanged();
  void UserStore.getDiscounts();
}
