import { LanguageStore } from '@/i18n/LanguageStore';
import { remoteSettings } from '@/services/remoteSettings';
import { UserStore } from '@/stores/UserStore';
import { externalUrl } from './partners';

/** Campaign for investing in the company. */
export interface CrowdfundingCampaign {
  /** The amount raised so far, as formatted text. */
  amount: string;
  /** Number of investors. */
  customers: string;
  link: string;
}

type Setting = Partial<{
  active: boolean;
  amount: string;
  customers: string | number;
  /** By language code. */
  links: Partial<Record<string, string>>;
}>;

/** Returns the active campaign, or undefined if its link or amount is missing. */
export function runningCampaign(): CrowdfundingCampaign | undefined {
  const { configurations } = UserStore;
  const setting = remoteSettings.json<Setting>(configurations, 'frontEnd.crowdfunding.banners', {});
  const { active, amount, customers, links } = setting ?? {};
  const link = externalUrl(links?.[LanguageStore.l ?? 'en'] || links?.en);
  return active === true && amount && link
    ? { amount: String(amount), customers: String(customers || 1000), link }
    : undefined;
}
