import { runInAction } from 'mobx';
import { LanguageStore } from '@/i18n/LanguageStore';
import { BaseStore } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { latestOnly } from '@/services/latest';
import type { Configurations, UserRisk } from '@/services/records';
import { remoteSettings } from '@/services/remoteSettings';
import { storeDefaults } from '@/services/storeDefaults';
import type { UserStatus } from '../AppEnums';
import { type SignedInUser, signedInUser } from './SignedInUser';

type LoadStatus = 'PENDING' | 'SUCCESS' | 'ERROR';

/** The ground floor of the user store: who the user is, what the user may do, what the operator has switched on. */
export class UserRecords extends BaseStore {
  static override readonly byReference: readonly string[] = ['arrival'];

  user!: SignedInUser;
  userRisk!: Partial<UserRisk>;
  /** Absent until the start has asked for them. */
  configurations: Configurations | undefined;
  /** The settings that guests may read too. */
  publicConfigurations!: Configurations | null;
  status!: { user: UserStatus; renews: LoadStatus; referral: LoadStatus; savings: LoadStatus };

  /** Whether the user's record is there. It stays open while a start waits for the record. */
  protected arrival!: Promise<boolean>;

  override factory() {
    this.user = signedInUser();
    this.userRisk = storeDefaults.userRisk;
    this.configurations = undefined;
    this.publicConfigurations = null;
    this.status = { user: 'PENDING', renews: 'PENDING', referral: 'PENDING', savings: 'PENDING' };
    this.arrival = Promise.resolve(true);
  }

  /**
   * Hands an answer over, unless another session holds by then. While the user's record is on its way, all else waits
   * here for it: so a start can ask for everything at once, and the record overwrites nothing that came before it.
   */
  protected async receive<Answer>(
    answer: Promise<Answer>,
    take: (answer: Answer) => boolean,
    guard = latestOnly(),
  ): Promise<boolean> {
    const isCurrent = guard.start();
    const [received, hasRecord] = await Promise.all([answer, this.arrival]);
    return hasRecord && isCurrent() && runInAction(() => take(received));
  }

  getConfigurations(): Promise<boolean> {
    const answer = umsClient.get<Configurations>('getConfigurations');
    return this.receive(answer, (configurations) => {
      this.configurations = isError(configurations) ? {} : configurations;
      return !isError(configurations);
    });
  }

  async getPublicConfigurations(): Promise<boolean> {
    if (this.publicConfigurations) return true;
    const answer = await umsClient.get<Configurations>('getPublicConfigurations', null);
    runInAction(() => {
      this.publicConfigurations = isError(answer) ? null : answer;
    });
    return !isError(answer);
  }

  /** Without an answer nothing is allowed that the operator may have forbidden. */
  protected getRiskManagementStatus(): Promise<boolean> {
    const answer = umsClient.get<UserRisk>('getRiskManagementStatus');
    return this.receive(answer, (risk) => {
      this.userRisk = isError(risk) ? {} : { ...risk };
      return !isError(risk);
    });
  }

  get isForcedPayout(): boolean {
    return Boolean(this.userRisk.forcedPayout);
  }

  get canCreateNewGroups(): boolean {
    return Boolean(this.userRisk.createNewGroup);
  }

  get canUpdateGroups(): boolean {
    return Boolean(this.userRisk.updateGroup);
  }

  get canHaveNewJoiner(): boolean {
    return Boolean(this.userRisk.newJoiner);
  }

  get canWriteInChat(): boolean {
    return Boolean(this.userRisk.writeInChat);
  }

  get isInAClosedMarketCountry(): boolean {
    return this.isMarketIn('frontEnd.closed.countries');
  }

  get isCustomerCareChatAvailableMarketCountry(): boolean {
    return this.isMarketIn('frontEnd.support.chat.countries');
  }

  get isReferralEnabled(): boolean {
    return Boolean(remoteSettings.json<unknown>(this.configurations, 'frontEnd.referral.enabled', false));
  }

  get hasCellphone(): boolean {
    return Boolean(this.user.cellphone);
  }

  get hasEssentials(): boolean {
    const { name, surname, birthday } = this.user;
    return this.status.user === 'SUCCESS' && Boolean(name && surname && birthday);
  }

  get isLatam(): boolean {
    return LanguageStore.latamCountries.includes(this.user.marketCountry ?? '');
  }

  get isUSA(): boolean {
    return this.user.marketCountry === 'US';
  }

  private isMarketIn(setting: string): boolean {
    const countries = remoteSettings.json<string[]>(this.configurations, setting, []);
    return countries.includes(this.user.marketCountry ?? '');
  }
}
