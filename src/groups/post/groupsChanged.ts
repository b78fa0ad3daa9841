import { UserStore } from '@/stores/UserStore';
import { FeedStore } from '../FeedStore';
import { SharingsStore } from '../SharingsStore';

/** After whatever changes a group or the user's place in it: lists load anew when they are next shown. */
export function groupsChanged(): void {
  FeedStore.resetLists();
  SharingsStore.resetLists();
  void UserStore.getDiscounts();
}
