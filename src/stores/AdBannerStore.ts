import { LanguageStore } from '@/i18n/LanguageStore';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { networkClient } from '@/services/clients';
import { onServiceBack } from '@/services/onServiceBack';
import { remoteSettings } from '@/services/remoteSettings';
import { UserStore } from './UserStore';

/** Images for one platform, which share a link. */
interface AdBannerEntry {
  platform: string;
  images?: string[] | Record<string, string>;
  /** May contain the placeholder "{userId}". */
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

/** Advertising banners of the open page, by platform. */
export const AdBannerStore = createStore(
  class AdBannerStore extends BaseStore {
    headers!: ByPlatform;
    banners!: ByPlatform;
    footers!: ByPlatform;

    #stopWaiting = () => {};

    override factory() {
      this.clear();
    }

    /** Also cancels the pending request, which belongs to the previous page. */
    clear() {
      this.cancelRequest('banners');
      this.#stopWaiting();
      this.headers = {};
      this.banners = {};
      this.footers = {};
    }

    async getBannerToShow(request: BannerRequest): Promise<boolean> {
      const response = networkClient.post<Partial<Record<(typeof PARTS)[number], Entries>> | null>(
        'advertising/getBanner',
        request,
      );
      const isLoaded = await this.trackRequest(
        'banners',
        response,
        (bannersByPart) => {
          for (const part of PARTS) {
            const entries = Object.values(bannersByPart?.[part] ?? {});
            if (entries.length > 0)
              this[part] = Object.fromEntries(entries.map((one) => [one.platform, one]));
          }
        },
        (failure) => {
          this.clear();
          this.#stopWaiting = onServiceBack(failure, () => void this.getBannerToShow(request));
        },
      );
      return isLoaded === true;
    }

    /**
     * Loads the banners of a page, such as "categories_netflix". Operators can show one campaign for all
     * services instead, "categories_mono".
     */
    showFor(page: string, keywords: string[] | null = null): Promise<boolean> {
      this.clear();
      // Any number except 0 turns the setting on.
      const isMono = Boolean(remoteSettings.number(UserStore.configurations, 'frontEnd.showMonoBanner', 0));
      const siteContext = isMono ? page.replace(/^(categories|create_group)(_.*)?$/, '$1_mono') : page;
      const { country } = UserStore.user;
      return this.getBannerToShow({ country, language: LanguageStore.l, siteContext, keywords });
    }
  },
);
