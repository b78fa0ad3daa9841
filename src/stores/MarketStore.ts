import { address } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { type ErrorValue, isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';

/** A country in which people can have an account. */
interface ActiveCountry {
  name: string;
  code: string;
  /** Whether the address of its residents names a state. */
  stateRequired?: boolean;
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

    /** Nobody can live nowhere: an empty list is no answer. */
    async v2GetActiveCountries(): Promise<ActiveCountry[] | false> {
      const answer = umsClient.get<ActiveCountry[] | null>('/settings/getActiveCountries');
      const isThere = await this.trackRequest('activeCountries', answer, (countries) => {
        const known = (countries ?? []).filter(({ code }) => code);
        if (known.length === 0) throw new Error('There are no countries');
        this.activeCountries = known;
      });
      return isThere ? this.activeCountries : false;
    }

    async getActiveStates(country: string): Promise<ActiveState[] | ErrorValue> {
      const states = await umsClient.get<ActiveState[] | null>(address`/settings/getActiveStates/${country}`);
      return isError(states) ? states : (states ?? []).filter(({ code, fullName }) => code && fullName);
    }
  },
);
