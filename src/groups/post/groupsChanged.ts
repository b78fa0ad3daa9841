import { GROUP_LISTS } from '@/services/groups/groupLists';
import { makeStale } from '@/services/sharedData';
import { UserStore } from '@/stores/UserStore';
import { FeedStore } from '../FeedStore';
import { SharingsStore } from '../SharingsStore';

/** Where the network has its lists from. */
const NETWORK_LISTS = [
  '/joined',
  '/pending',
  '/mines',
  '/getUserActivePosts',
  ...GROUP_LISTS,
  '/carousel/networkMultiSearch',
];

/** After whatever changes a group or the user's place in it: lists load anew when they are next shown. */
export function groupsChanged(): void {
  FeedStore.resetLists();
  SharingsStore.resetLists();
  makeStale(...NETWORK_LISTS);
  void UserStore.getDiscounts();
}
