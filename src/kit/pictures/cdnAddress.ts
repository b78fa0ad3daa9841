import { settings } from '@/services/settings';

const cdnPattern = settings.IMAGE_CDN.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

export const isOnCdn = (url: string | undefined): boolean =>
  url !== undefined && new RegExp(cdnPattern, 'i').test(url);

/** Some records contain the CDN's URL twice, or in the middle. Moves it to the start, once. */
export function normaliseCdnAddress<Url extends string | undefined>(url: Url): Url | string {
  if (!url || !isOnCdn(url)) return url;
  return settings.IMAGE_CDN + url.replace(new RegExp(cdnPattern, 'gi'), '');
}
