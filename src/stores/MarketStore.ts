import { address } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import type { ErrorValue } from '@/services/AppError';
import { umsClient } from '@/services/clients';

/** A country in which people can have an account. */
interface ActiveCountry {
  name: string;
  code: string;
  /** Whether the address of its residents names a state. */
  stateRequired: boolean;
}

export interface ActiveState {
  code: string;
  fullName: string;
}

/** Where people can have an account. The log-in needs it, so it stands apart from what users choose about themselves. */
export const MarketStore = createStore(
  class MarketStore extends BaseStore {
    activeCountries!: ActiveCountry[];

    override factory() {
      this.activeCountries = [];
    }

    async v2GetActiveCountries(): Promise<ActiveCountry[] | false> {
      const answer = umsClient.get<ActiveCountry[]>('/settings/getActiveCountries');
      const isThere = await this.ask('activeCountries', answer, (countries) => {
        this.activeCountries = countries;
      });
      return isThere ? this.activeCountries : false;
    }

    getActiveStates(country: string): Promise<ActiveState[] | ErrorValue> {
      return umsClient.get(address`/settings/getActiveStates/${country}`);
    }
  },
);
