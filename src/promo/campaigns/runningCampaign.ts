import { LanguageStore } from '@/i18n/LanguageStore';
import { remoteSettings } from '@/services/remoteSettings';
import { UserStore } from '@/stores/UserStore';
import { outsidePage } from './partners';

/** People can buy a part of the company. */
export interface CrowdfundingCampaign {
  /** The sum raised so far, as the campaign writes it. */
  amount: string;
  /** How many have invested. */
  customers: string;
  link: string;
}

type Setting = Partial<{
  active: boolean;
  amount: string;
  customers: string | number;
  /** By language. */
  links: Partial<Record<string, string>>;
}>;

/** The campaign, while it runs. Without a page to lead to or a sum to tell there is none. */
export function runningCampaign(): CrowdfundingCampaign | undefined {
  const { configurations } = UserStore;
  const setting = remoteSettings.json<Setting>(configurations, 'frontEnd.crowdfunding.banners', {});
  const { active, amount, customers, links } = setting ?? {};
  const link = outsidePage(links?.[LanguageStore.l ?? 'en'] || links?.en);
  return active === true && amount && link
    ? { amount: String(amount), customers: String(customers || 1000), link }
    : undefined;
}
