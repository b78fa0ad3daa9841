const popularByCountry: Record<string, string> = {
  IT: 'custom netflix spotify disney_plus prime_video nintendo_switch_online youtube_premium office_365 audible gaia marvel apple_music',
  ES: 'custom netflix spotify disney_plus hbo prime_video nintendo_switch_online youtube_premium orange_tv apple_music gaia office_365 marvel movistar',
};
const popularInOtherCountries = 'custom netflix spotify';
const commonServices =
  'custom disney_plus hbo prime_video nintendo_switch_online youtube_premium amazon_music now_tv apple_music google_play_music tidal office_365 steam xbox_live dropbox kaspersky tips_club karaoke_one nord_vpn surfshark espn hulu audible deezer plex pure_vpn one_password mubi storytel gaia jungle_scout marvel_unlimited curiosity_stream setapp purevpn onepassword movistar orange nubico';

interface Tagged {
  tag: string;
}

function sortByRank<Service extends Tagged>(
  services: readonly Service[],
  rank: (tag: string) => number,
): Service[] {
  return [...services].sort((left, right) => rank(left.tag) - rank(right.tag));
}

/**
 * Sorts services by their popularity in a country. Unranked ones come last, in the order of the catalogue.
 */
export function sortByPopularity<Service extends Tagged>(
  services: readonly Service[],
  country: string | null,
) {
  const order = `${popularByCountry[country ?? ''] ?? popularInOtherCountries} ${commonServices}`.split(' ');
  return sortByRank(services, (tag) => (order.includes(tag) ? order.indexOf(tag) : order.length));
}
