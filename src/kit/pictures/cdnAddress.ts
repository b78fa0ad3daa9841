import { settings } from '@/services/settings';

const literal = settings.IMAGE_CDN.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

export const isOnCdn = (address: string | undefined): boolean =>
  address !== undefined && new RegExp(literal, 'i').test(address);

/** Some records hold the address of the image service twice or in the middle: it belongs in front, once. */
export function normaliseCdnAddress<Address extends string | undefined>(address: Address): Address | string {
  if (!address || !isOnCdn(address)) return address;
  return settings.IMAGE_CDN + address.replace(new RegExp(literal, 'gi'), '');
}
