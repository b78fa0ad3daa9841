import { fetchNetwork, fetchUms } from '@/services/fetchers';
import type { Configurations, UserInfo } from '@/services/records';
import { remoteSettings } from '@/services/remoteSettings';

/** Advertising hears which promotion has led to a new group. The wizard itself has no room for banners. */
export async function tellAdvertising(
  route: string,
  { marketCountry: country }: Pick<UserInfo, 'marketCountry'>,
  language: string,
): Promise<void> {
  const configurations = await fetchUms<Configurations>('/getConfigurations');
  // Whatever number isn't 0 says so.
  const isMono = Boolean(remoteSettings.number(configurations, 'frontEnd.showMonoBanner', 0));
  const siteContext = `create_group_${isMono ? 'mono' : route}`;
  const body = JSON.stringify({ country, keywords: null, language, siteContext });
  await fetchNetwork('/advertising/getBanner', { method: 'POST', body });
}
