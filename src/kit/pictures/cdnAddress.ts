import { settings } from '@/services/settings';

const literal = settings.IMAGE_CDN.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

export const isOnCdn = (address: string | undefined): boolean =>
  address !== undefined && new RegExp(literal, 'i').test(address);

/** Some records contain the CDN's URL twice, or in the middle. Moves it to the start, once. */
export function normaliseCdnAddress<Address extends string | undefined>(address: Address): Address | string {
  if (!address || !isOnCdn(address)) return address;
  return settings.IMAGE_CDN + address.replace(new RegExp(literal, 'gi'), '');
}
