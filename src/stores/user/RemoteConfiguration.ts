import { BaseStore, createStore } from '@/lib/BaseStore';
import { latestResponse } from '@/lib/latestResponse';
import { umsClient } from '@/services/clients';
import { isReferralOn } from '@/services/isReferralOn';
import type { Configurations } from '@/services/records';
import { remoteSettings } from '@/services/remoteSettings';
import { cacheForHooks } from '@/services/sharedCache';
import { UserRecord } from './UserRecord';

const MAX_AGE_MS = 300_000;

/**
 * Settings and feature flags from the back office. The getters return undefined until the settings are
 * loaded.
 */
export const RemoteConfiguration = createStore(
  class RemoteConfiguration extends BaseStore {
    configurations: Configurations | undefined;
    publicConfigurations!: Configurations | null;
    #requestedAt = 0;

    override factory() {
      this.configurations = undefined;
      this.publicConfigurations = null;
    }

    getConfigurations(): Promise<boolean | undefined> {
      this.#requestedAt = Date.now();
      const request = umsClient.get<Configurations | null>('getConfigurations');
      return this.trackRequest('configurations', request, (configurations) => {
        this.configurations = { ...configurations };
        cacheForHooks('/getConfigurations', configurations, this.getConfigurations);
      });
    }

    /** Called when another page opens. Reloads the settings if they are older than `MAX_AGE_MS`. */
    renewConfigurations() {
      if (Date.now() - this.#requestedAt > MAX_AGE_MS) void this.getConfigurations();
    }

    getPublicConfigurations = latestResponse(() => this.fetchPublicConfigurations());

    private async fetchPublicConfigurations(): Promise<boolean | undefined> {
      if (this.publicConfigurations) return true;
      const request = umsClient.get<Configurations | null>('getPublicConfigurations', null);
      return this.trackRequest('publicConfigurations', request, (configurations) => {
        this.publicConfigurations = { ...configurations };
      });
    }

    get isInAClosedMarketCountry(): boolean | undefined {
      return this.isMarketIn('frontEnd.closed.countries');
    }

    get isCustomerCareChatAvailableMarketCountry(): boolean | undefined {
      return this.isMarketIn('frontEnd.support.chat.countries');
    }

    get isReferralEnabled(): boolean | undefined {
      return isReferralOn(this.configurations);
    }

    private isMarketIn(setting: string): boolean | undefined {
      const countries = remoteSettings.json<string[]>(this.configurations, setting, []);
      return countries?.includes(UserRecord.user.marketCountry ?? '');
    }
  },
);
