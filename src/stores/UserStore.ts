import { combineStores } from '@/lib/combineStores';
import { HelpDesk } from './user/HelpDesk';
import { RemoteConfiguration } from './user/RemoteConfiguration';
import { ServiceFreeMonths } from './user/ServiceFreeMonths';
import { UserFigures } from './user/UserFigures';
import { UserNotices } from './user/UserNotices';
import { UserProgress } from './user/UserProgress';
import { UserPromotions } from './user/UserPromotions';
import { UserRecord } from './user/UserRecord';
import { UserRights } from './user/UserRights';
import { UserStart } from './user/UserStart';

/** The signed-in user. Combines the stores in `user/`, each of which covers one topic. */
export const UserStore = combineStores(
  UserStart,
  UserRecord,
  UserRights,
  RemoteConfiguration,
  UserPromotions,
  ServiceFreeMonths,
  UserFigures,
  UserProgress,
  UserNotices,
  HelpDesk,
);
