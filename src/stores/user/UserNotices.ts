import { queuePrompt } from '@/device/promptQueue';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { financialClient, networkClient } from '@/services/clients';
import { ModalStore } from '../ModalStore';
import { nextMigrationPrompt } from './migrationPrompts';
import { RemoteConfiguration } from './RemoteConfiguration';
import { UserRecord } from './UserRecord';

/** What the financial service says to a user whose country the app has left. */
interface ClosedCountryInfo {
  cluster: string;
  canAskPayout?: boolean;
}

/** What the app brings up by itself. */
export const UserNotices = createStore(
  class UserNotices extends BaseStore {
    closedCountryInfo!: ClosedCountryInfo | null;
    /** The user's group whose plan has to be migrated, if there is one. */
    netflixMigrateId: number | undefined;
    /** Not among the defaults: once in a run of the app is enough, whoever is signed in. */
    adminUltimatumAlertOpened = false;

    override factory() {
      this.closedCountryInfo = null;
      this.netflixMigrateId = undefined;
    }

    /** Only users in a country that the app has left have anything to load here. */
    async getClosedCountryInfo(): Promise<boolean | undefined> {
      if (!RemoteConfiguration.isInAClosedMarketCountry) return undefined;
      return this.trackRequest(
        'closedCountry',
        financialClient.get<ClosedCountryInfo>('/latam/info'),
        (info) => {
          this.closedCountryInfo = info;
        },
      );
    }

    async fetchNetflixMigration(): Promise<number | undefined> {
      const path = '/utilities/migrate/hasNetflixToMigrate';
      const answer = networkClient.get<{ hasNetflixToMigrate?: number } | null>(path);
      await this.trackRequest('migration', answer, (migration) => {
        this.netflixMigrateId = migration?.hasNetflixToMigrate;
      });
      return this.netflixMigrateId;
    }

    /** Whether the window is open in which that is done. */
    get netflixMigrateOpen(): boolean {
      return ModalStore.isPending('migration');
    }
    set netflixMigrateOpen(isOpen: boolean) {
      if (isOpen) ModalStore.pending('migration');
      else ModalStore.idle('migration');
    }

    /** Has the migration of a group's plan open by itself, a few times at most. */
    async checkNetflixMigration(): Promise<void> {
      const { id } = UserRecord.user;
      if (!(await this.fetchNetflixMigration()) || !id) return;
      queuePrompt('migration', {
        isDue: () => this.netflixMigrateId,
        prepare: async () => {
          const count = await nextMigrationPrompt(id);
          if (count) await ModalStore.preload('migration');
          return count;
        },
        open: (count) => {
          if (!count) return false;
          this.netflixMigrateOpen = true;
          return count();
        },
      });
    }

    /** Has a member whose groups can't be paid for want of a card asked to save one. */
    async checkIsJoinerAndHasNotCard(): Promise<void> {
      let isMissing: boolean | undefined;
      const prepare = async () => {
        await ModalStore.preload('creditCard');
        isMissing = false;
        const answer = financialClient.get<boolean>('checkIsJoinerAndHasNotCard');
        await this.trackRequest('card', answer, (isAnswered) => {
          isMissing = isAnswered === true;
        });
      };
      const open = () => ModalStore.pending('creditCard');
      queuePrompt('card', { isDue: () => isMissing !== false, prepare, open });
    }

    setAdminUltimatumAlertOpened() {
      this.adminUltimatumAlertOpened = true;
    }

    getAdminUltimatumAlertOpened(): boolean {
      return this.adminUltimatumAlertOpened;
    }
  },
);
