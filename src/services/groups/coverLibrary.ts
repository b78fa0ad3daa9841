import { settings } from '../settings';

const coverUrls = (name: string, count: number): string[] =>
  Array.from({ length: count }, (_, index) => `${settings.IMAGE_CDN}covers/${name}-${index + 1}.svg`);

/** Tags that share the same covers, and their number. The files are named after the first tag. */
const coverCounts: [tags: string, count: number][] = [
  ['netflix', 8],
  ['spotify family_group', 6],
  ['amazon_music', 2],
  ['now_tv', 1],
  ['apple_music', 2],
  ['google_play_music', 2],
  ['tidal', 4],
  ['office_365', 2],
  ['steam', 2],
  ['xbox_live', 1],
  ['nintendo_switch_online', 2],
  ['surfshark surfshark_monthly surfshark_annual', 1],
  ['youtube_music', 1],
  ['youtube_premium', 1],
  ['onepassword', 3],
  ['curiositystream', 1],
  ['kaspersky', 1],
  ['marvelunlimited', 1],
  ['nord_vpn', 1],
  ['purevpn', 1],
  ['junglescout', 3],
  ['audible', 3],
  ['curiosity_stream', 3],
  ['deezer_family', 3],
  ['dropbox', 1],
  ['gaia', 3],
  ['marvel_unlimited', 3],
  ['movistar', 3],
  ['mubi', 3],
  ['nubico', 3],
  ['orange sling peacock', 3],
  ['crunchyroll', 1],
  ['scribd', 1],
  ['plex', 3],
  ['prime_video primevideo prime_video_regular', 1],
  ['pure_vpn', 3],
  ['setapp', 3],
  ['storytel', 3],
  ['youtube', 3],
  ['apple_one apple_one_family apple_one_premiere', 2],
  ['britbox', 1],
  ['hbo_max hbo_monthly', 2],
  ['hulu hulu_live hulu_no_ads hulu_no_ads_live', 1],
  ['espn', 1],
];

/** Covers for new groups, by the tag of the plan or service. */
export const coverLibrary: ReadonlyMap<string, readonly string[]> = new Map(
  coverCounts.flatMap(([tags, count]) => {
    const names = tags.split(' ');
    const covers = coverUrls(names[0] as string, count);
    return names.map((tag) => [tag, covers] as const);
  }),
);

/** Returns the covers of several tags without duplicates, in the order of the tags. */
export const coversFor = (...tags: (string | null | undefined)[]): string[] => [
  ...new Set(tags.flatMap((tag) => coverLibrary.get(tag ?? '') ?? [])),
];
