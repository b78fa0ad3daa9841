import { BaseStore, createStore } from '@/lib/BaseStore';
import { umsClient } from '@/services/clients';
import type { UserRisk } from '@/services/records';
import { cacheForHooks } from '@/services/sharedCache';

/** Defaults until loaded. The service refuses forbidden actions itself, so nothing is blocked here. */
const everythingAllowed: UserRisk = {
  forcedBankAccount: false,
  forcedPayout: false,
  showGroupsInNetwork: true,
  createNewGroup: true,
  updateGroup: true,
  receivePayment: true,
  doPayment: true,
  doPayout: true,
  activitySettle: true,
  newJoiner: true,
  writeInChat: true,
  motivation: 'NOT_SELECTED',
};

export const UserRights = createStore(
  class UserRights extends BaseStore {
    userRisk!: UserRisk;

    override factory() {
      this.userRisk = { ...everythingAllowed };
    }

    getRiskManagementStatus(): Promise<boolean | undefined> {
      return this.trackRequest('risk', umsClient.get<UserRisk>('getRiskManagementStatus'), (risk) => {
        this.userRisk = { ...everythingAllowed, ...risk };
        cacheForHooks('/getRiskManagementStatus', risk, this.getRiskManagementStatus);
      });
    }

    get isForcedPayout(): boolean {
      return this.userRisk.forcedPayout;
    }

    get canCreateNewGroups(): boolean {
      return this.userRisk.createNewGroup;
    }

    get canUpdateGroups(): boolean {
      return this.userRisk.updateGroup;
    }

    get canHaveNewJoiner(): boolean {
      return this.userRisk.newJoiner;
    }

    get canWriteInChat(): boolean {
      return this.userRisk.writeInChat;
    }
  },
);
