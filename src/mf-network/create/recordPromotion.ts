import { fetchNetwork, fetchUms } from '@/services/fetchers';
import type { Configurations, UserInfo } from '@/services/records';
import { remoteSettings } from '@/services/remoteSettings';

/** Requests a banner so that the advertising service records the promotion. The banner isn't shown. */
export async function recordPromotion(
  route: string,
  { marketCountry: country }: Pick<UserInfo, 'marketCountry'>,
  language: string,
): Promise<void> {
  const configurations = await fetchUms<Configurations>('/getConfigurations');
  // Any number other than 0 means true.
  const isMono = Boolean(remoteSettings.number(configurations, 'frontEnd.showMonoBanner', 0));
  const siteContext = `create_group_${isMono ? 'mono' : route}`;
  const body = JSON.stringify({ country, keywords: null, language, siteContext });
  await fetchNetwork('/advertising/getBanner', { method: 'POST', body });
}
