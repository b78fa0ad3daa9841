import { settings } from '../settings';
import type { SharingService } from './catalogue';

const imageNameByTag: Record<string, string> = {
  services_custom: 'custom',
  orange_tv: 'orange',
  one_password: 'onepassword',
  marvel: 'marvelunlimited',
  marvel_unlimited: 'marvelunlimited',
  purevpn: 'pure_vpn',
};

const tagsWithImage =
  'youtube_premium storytel setapp pure_vpn primevideo prime_video plex onepassword nubico mubi movistar marvelunlimited jungle_scout gaia deezer curiositystream curiosity_stream crunchyroll scribd peacock sling audible amazon_music apple_music dropbox custom google_play_music invictus_pronostici_vincenti kaspersky netflix nintendo_switch_online now_tv office_365 spotify steam tidal xbox_live britbox apple_one orange family_group'.split(
    ' ',
  );

const imageUrlOf = (name: string) => `${settings.IMAGE_CDN}services/${name}.svg`;

const serviceImages: ReadonlyMap<string, string> = new Map([
  ...tagsWithImage.map((tag) => [tag, imageUrlOf(tag)] as const),
  ...Object.entries(imageNameByTag).map(([tag, name]) => [tag, imageUrlOf(name)] as const),
]);

/** Returns the app's own image of a service, or else the cover from the catalogue. */
export const serviceImage = ({
  tag,
  coverImage,
}: Pick<SharingService, 'tag' | 'coverImage'>): string | undefined =>
  serviceImages.get(tag) ?? coverImage ?? undefined;
