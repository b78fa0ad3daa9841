import { runInAction } from 'mobx';
import { isError } from '@/services/AppError';
import { financialClient, networkClient, notificationClient } from '@/services/clients';
import { latestOnly } from '@/services/latest';
import { ModalStore } from '../ModalStore';
import { ToastStore } from '../ToastStore';
import { countMigrationPrompt } from './migrationPrompts';
import { UserProgress } from './UserProgress';

/** What the financial service says to a user whose country the app has left. */
interface ClosedCountryInfo {
  cluster: string;
  canAskPayout?: boolean;
}

interface NotificationUserInfo {
  freshdeskId?: string | null;
}

/** What the app brings up by itself, and the help desk. */
export class UserNotices extends UserProgress {
  /** Brings the user's help-desk conversation back. */
  restoreIdFreshdesk!: string | null;
  supportChatEnabled!: boolean;
  closedCountryInfo!: ClosedCountryInfo | null;
  /** The user's group whose plan has to be migrated, if there is one. */
  netflixMigrateId: number | undefined;
  netflixMigrateOpen!: boolean;
  /** Not among the defaults: once in a run of the app is enough, whoever is signed in. */
  adminUltimatumAlertOpened = false;

  override factory() {
    super.factory();
    this.restoreIdFreshdesk = null;
    this.supportChatEnabled = false;
    this.closedCountryInfo = null;
    this.netflixMigrateId = undefined;
    this.netflixMigrateOpen = false;
  }

  async getNotificationUserInfo() {
    const answer = notificationClient.get<NotificationUserInfo | null>('/getNotificationUserInfo');
    await this.receive(answer, (info) => {
      if (isError(info)) return ToastStore.error('Faqs.sendQuestion1');
      this.restoreIdFreshdesk = info?.freshdeskId ?? null;
      return true;
    });
    return answer;
  }

  async saveFreshdeskId(freshdeskId: string): Promise<void> {
    const reply = notificationClient.post('/setFreshdeskId', { freshdeskId });
    await this.receive(reply, (saved) => {
      if (!isError(saved)) this.restoreIdFreshdesk = freshdeskId;
      return !isError(saved);
    });
  }

  getSupportChatConfig(): Promise<boolean> {
    const answer = notificationClient.get<boolean>('isSupportChatAvailable');
    return this.receive(answer, (isAvailable) => {
      this.supportChatEnabled = !isError(isAvailable) && isAvailable;
      return !isError(isAvailable);
    });
  }

  isFreshdeskEnabled(): boolean {
    return this.supportChatEnabled;
  }

  /** Only users in a country that the app has left have anything to load here. */
  async getClosedCountryInfo(): Promise<void> {
    if (!this.isInAClosedMarketCountry) return;
    await this.receive(financialClient.get<ClosedCountryInfo>('/latam/info'), (info) => {
      if (!isError(info)) this.closedCountryInfo = info;
      return !isError(info);
    });
  }

  async fetchNetflixMigration(): Promise<number | undefined> {
    const path = '/utilities/migrate/hasNetflixToMigrate';
    const answer = networkClient.get<{ hasNetflixToMigrate?: number } | null>(path);
    await this.receive(answer, (migration) => {
      this.netflixMigrateId = isError(migration) ? undefined : migration?.hasNetflixToMigrate;
      return true;
    });
    return this.netflixMigrateId;
  }

  /** Opens the migration of a group's plan by itself, a few times at most. */
  async checkNetflixMigration(): Promise<void> {
    const isCurrent = latestOnly().start();
    const { id } = this.user;
    if (!(await this.fetchNetflixMigration()) || !id || !isCurrent()) return;
    if ((await countMigrationPrompt(id)) && isCurrent()) {
      runInAction(() => {
        this.netflixMigrateOpen = true;
      });
    }
  }

  /** Asks a member whose groups can't be paid for want of a card to save one, unless something else is open. */
  async checkIsJoinerAndHasNotCard(): Promise<boolean> {
    if (!ModalStore.isEveryIdle) return false;
    const answer = financialClient.get<boolean>('checkIsJoinerAndHasNotCard');
    return this.receive(answer, (isMissing) => {
      if (isError(isMissing) || !isMissing) return false;
      ModalStore.set('creditCard', 'pending', undefined, undefined, {
        title: 'CreditCardModal.title.save',
        description: 'CreditCardModal.description.save',
      });
      return true;
    });
  }

  setAdminUltimatumAlertOpened() {
    this.adminUltimatumAlertOpened = true;
  }

  getAdminUltimatumAlertOpened(): boolean {
    return this.adminUltimatumAlertOpened;
  }
}
