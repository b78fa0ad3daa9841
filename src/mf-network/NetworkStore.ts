import { createContext, useContext } from 'react';
import { JsonStorage } from '@/device/jsonStorage';
import { BaseStore } from '@/lib/BaseStore';
import { findMarketCountry, type MarketCountry } from './findMarketCountry';

/** Storage key. The record also contains fields of older app versions. */
const STORAGE_KEY = 'mf-network.app_state';
const BANNER_FIELD = 'app/currentBannerState';

export interface NetworkNotification {
  severity: 'error' | 'success' | 'warning' | 'info';
  message: string;
}

/** State that the screens of the network share. The current search filters are in the URL instead. */
export class NetworkStore extends BaseStore {
  /** Kind of store banner that the home page showed last. Restored on the next visit. */
  currentBanner!: string | undefined;
  /** The stored record has been loaded. */
  isRestored!: boolean;
  notification!: NetworkNotification | undefined;
  /** Market whose groups guests see. Undefined while it is being detected. */
  marketCountry!: MarketCountry | undefined;
  /** Path and filters of the last text search. Typing on another page resumes it. */
  lastSearch!: string;
  /** Text typed into the search field of another page, which opens the search. */
  typed!: string | undefined;
  /** Relations of the contact requests sent since the lists were loaded, by user id. */
  relations!: Record<number, string>;

  /** The stored record. Nothing is saved while it is undefined, i.e. not loaded yet. */
  #record: Record<string, unknown> | undefined;

  override factory() {
    this.currentBanner = undefined;
    this.isRestored = false;
    this.notification = undefined;
    this.marketCountry = undefined;
    this.lastSearch = '/search';
    this.typed = undefined;
    this.relations = {};
  }

  /**
   * Passes text typed on another page to the search page. Returns the path of the last search, without its
   * text.
   */
  resumeSearch(searchText: string): string {
    this.typed = searchText;
    const [path = '', query] = this.lastSearch.split('?');
    const parameters = new URLSearchParams(query);
    parameters.delete('q');
    return `${path}?${parameters}`;
  }

  restore() {
    return this.trackRequest(
      'kept',
      JsonStorage.get(STORAGE_KEY),
      (record) => this.applyRecord({ ...Object(record) }),
      (failure) => {
        console.error('Invalid data in the network storage', failure);
        this.applyRecord({});
      },
    );
  }

  private applyRecord(record: Record<string, unknown>) {
    this.#record = record;
    this.isRestored = true;
    const { [BANNER_FIELD]: banner } = record;
    // A banner chosen while loading is newer than the stored one.
    if (this.currentBanner) void this.saveRecord();
    else if (typeof banner === 'string') this.currentBanner = banner;
  }

  async chooseBanner(kind: string | undefined): Promise<void> {
    this.currentBanner = kind;
    await this.saveRecord();
  }

  private async saveRecord(): Promise<void> {
    if (!this.#record) return;
    this.#record = { ...this.#record, [BANNER_FIELD]: this.currentBanner };
    await JsonStorage.set(STORAGE_KEY, this.#record).catch(console.warn);
  }

  findMarketCountry() {
    return this.trackRequest('marketCountry', findMarketCountry(), (country) => {
      this.marketCountry = country;
    });
  }
}

export const NetworkStoreContext = createContext<NetworkStore | undefined>(undefined);

/** Only for `observer` components. */
export function useNetworkStore(): NetworkStore {
  const store = useContext(NetworkStoreContext);
  if (!store) throw new Error('Rendered outside of the network');
  return store;
}
