import { runInAction } from 'mobx';
import { address } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { type ErrorValue, isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';

/** A country in which people can have an account. */
export interface ActiveCountry {
  name: string;
  code: string;
  /** Whether the address of its residents names a state. */
  stateRequired: boolean;
}

export interface ActiveState {
  code: string;
  fullName: string;
}

/** What a person can choose from when telling about themselves. */
export const SettingStore = createStore(
  class SettingStore extends BaseStore {
    activeCountries!: ActiveCountry[];

    override factory() {
      this.activeCountries = [];
    }

    async v2GetActiveCountries(): Promise<ActiveCountry[] | false> {
      const countries = await umsClient.get<ActiveCountry[]>('/settings/getActiveCountries');
      if (isError(countries)) return false;
      runInAction(() => {
        this.activeCountries = countries;
      });
      return countries;
    }

    getActiveStates(country: string): Promise<ActiveState[] | ErrorValue> {
      return umsClient.get(address`/settings/getActiveStates/${country}`);
    }
  },
);
