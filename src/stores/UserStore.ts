import { joinStores } from '@/lib/joinStores';
import { HelpDesk } from './user/HelpDesk';
import { RemoteConfiguration } from './user/RemoteConfiguration';
import { UserNotices } from './user/UserNotices';
import { UserProgress } from './user/UserProgress';
import { UserPromotions } from './user/UserPromotions';
import { UserRecord } from './user/UserRecord';
import { UserRights } from './user/UserRights';
import { UserStart } from './user/UserStart';

/**
 * The signed-in user. Each matter is a store of its own in `user/`, and screens find them all here: all that the start
 * needs. `UserFigures` and `FreeForYou` come with the few screens that show them.
 */
export const UserStore = joinStores(
  UserStart,
  UserRecord,
  UserRights,
  RemoteConfiguration,
  UserPromotions,
  UserProgress,
  UserNotices,
  HelpDesk,
);
