import { LanguageStore } from '@/i18n/LanguageStore';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { networkClient } from '@/services/clients';
import { onServiceBack } from '@/services/onServiceBack';
import { remoteSettings } from '@/services/remoteSettings';
import { UserStore } from './UserStore';

/** Pictures for one kind of screen, which together open one address. */
interface AdBannerEntry {
  platform: string;
  images?: string[] | Record<string, string>;
  /** "{userId}" in it stands for who presses. */
  link?: string | null;
}

interface BannerRequest {
  country: string | null;
  language: string | undefined;
  siteContext: string;
  keywords: string[] | null;
}

type Entries = AdBannerEntry[] | Record<string, AdBannerEntry> | null;
type ByPlatform = Partial<Record<string, AdBannerEntry>>;

const PARTS = ['headers', 'banners', 'footers'] as const;

/** The advertising of the page that is open, by platform. */
export const AdBannerStore = createStore(
  class AdBannerStore extends BaseStore {
    headers!: ByPlatform;
    banners!: ByPlatform;
    footers!: ByPlatform;

    #stopWaiting = () => {};

    override factory() {
      this.clear();
    }

    /** What is still on its way was for the page before. */
    clear() {
      this.cancelRequest('banners');
      this.#stopWaiting();
      this.headers = {};
      this.banners = {};
      this.footers = {};
    }

    async getBannerToShow(request: BannerRequest): Promise<boolean> {
      const answer = networkClient.post<Partial<Record<(typeof PARTS)[number], Entries>> | null>(
        'advertising/getBanner',
        request,
      );
      const isThere = await this.trackRequest(
        'banners',
        answer,
        (reply) => {
          for (const part of PARTS) {
            const entries = Object.values(reply?.[part] ?? {});
            if (entries.length > 0)
              this[part] = Object.fromEntries(entries.map((one) => [one.platform, one]));
          }
        },
        (failure) => {
          this.clear();
          this.#stopWaiting = onServiceBack(failure, () => void this.getBannerToShow(request));
        },
      );
      return isThere === true;
    }

    /** Asks for what fits a place of the app. Operators may show one campaign for all services. */
    showFor(place: string, keywords: string[] | null = null): Promise<boolean> {
      this.clear();
      // Whatever number isn't 0 says so.
      const isMono = Boolean(remoteSettings.number(UserStore.configurations, 'frontEnd.showMonoBanner', 0));
      const siteContext = isMono ? place.replace(/^(categories|create_group)(_.*)?$/, '$1_mono') : place;
      const { country } = UserStore.user;
      return this.getBannerToShow({ country, language: LanguageStore.l, siteContext, keywords });
    }
  },
);
