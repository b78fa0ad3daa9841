import { isRouteOpen } from '@/kit/page/openRoutes';
import { remoteSettings } from '@/services/remoteSettings';
import { UserStore } from '@/stores/UserStore';
import { externalUrl, partners } from './partners';
import { runningCampaign } from './runningCampaign';

export const STREAMING_LANDING = '/disney-plus-landing';

/**
 * The advert to show between the groups: our own crowdfunding campaign, or a partner's offer in the user's
 * country.
 */
export function advertForUser(): 'crowdfunding' | 'streaming' | 'vpn' | undefined {
  const { configurations, user } = UserStore;
  if (!remoteSettings.flag(configurations, 'frontEnd.banner.card.active', false)) return undefined;
  if (runningCampaign()) return 'crowdfunding';
  const { streaming, vpn } = partners;
  if (user.country === 'IT')
    return streaming?.card && isRouteOpen(STREAMING_LANDING) ? 'streaming' : undefined;
  return vpn?.card && externalUrl(vpn.offer) ? 'vpn' : undefined;
}
