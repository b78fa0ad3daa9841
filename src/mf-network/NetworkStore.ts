import { createContext, useContext } from 'react';
import { JsonStorage } from '@/device/jsonStorage';
import { BaseStore } from '@/lib/BaseStore';
import { findMarketCountry, type MarketCountry } from './findMarketCountry';

/** Where the device keeps what outlives a mount, under names that older versions of the app have written, too. */
const KEPT = 'mf-network.app_state';
const BANNER = 'app/currentBannerState';

export interface Message {
  severity: 'error' | 'success' | 'warning' | 'info';
  message: string;
}

/** What the screens of the network share, from one mount to its end. What a search asks for stands in the address alone. */
export class NetworkStore extends BaseStore {
  /** The feature of the store whose banner the home showed last: who comes back finds the same. */
  currentBanner!: string | undefined;
  /** What the device holds has been read: whether a banner was shown before. */
  isKeptKnown!: boolean;
  /** What is being said at the top of the page. */
  notification!: Message | undefined;
  /** Whose groups guests see; unknown for a moment. */
  marketCountry!: MarketCountry | undefined;
  /** The last search by text, with what was asked besides: who types elsewhere goes on with it. */
  lastSearch!: string;
  /** What somebody types in the field of another page, which opens the search. */
  typed!: string | undefined;
  /** Whom the user has asked to become a contact, and as what, since the lists were loaded. */
  relations!: Record<number, string>;

  /** What the device holds. Until it has been read nothing may take its place. */
  #kept: Record<string, unknown> | undefined;

  override factory() {
    this.currentBanner = undefined;
    this.isKeptKnown = false;
    this.notification = undefined;
    this.marketCountry = undefined;
    this.lastSearch = '/search';
    this.typed = undefined;
    this.relations = {};
  }

  /** Takes over what is typed elsewhere, and tells where the last search goes on with it. */
  goOnWith(typed: string): string {
    this.typed = typed;
    const [path = '', query] = this.lastSearch.split('?');
    const parameters = new URLSearchParams(query);
    parameters.delete('q');
    return `${path}?${parameters}`;
  }

  restore() {
    return this.trackRequest(
      'kept',
      JsonStorage.get(KEPT),
      (kept) => this.takeKept({ ...Object(kept) }),
      (failure) => {
        console.error('What the network kept on this device is damaged', failure);
        this.takeKept({});
      },
    );
  }

  private takeKept(kept: Record<string, unknown>) {
    this.#kept = kept;
    this.isKeptKnown = true;
    const { [BANNER]: banner } = kept;
    // What was chosen meanwhile is newer.
    if (this.currentBanner) void this.keep();
    else if (typeof banner === 'string') this.currentBanner = banner;
  }

  async chooseBanner(tag: string | undefined): Promise<void> {
    this.currentBanner = tag;
    await this.keep();
  }

  private async keep(): Promise<void> {
    if (!this.#kept) return;
    this.#kept = { ...this.#kept, [BANNER]: this.currentBanner };
    await JsonStorage.set(KEPT, this.#kept).catch(console.warn);
  }

  findMarketCountry() {
    return this.trackRequest('marketCountry', findMarketCountry(), (country) => {
      this.marketCountry = country;
    });
  }
}

export const NetworkStoreContext = createContext<NetworkStore | undefined>(undefined);

/** For observers. */
export function useNetworkStore(): NetworkStore {
  const store = useContext(NetworkStoreContext);
  if (!store) throw new Error('This screen stands outside of the network');
  return store;
}
