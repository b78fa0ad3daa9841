interface Advert {
  siteContext: string;
  /** Shown if the search contains one of these words, or always if there are none. */
  keywords: string[];
  images: { desktop: string; mobile: string };
  link: string;
}

export const advertisingSeeds = () => ({
  adverts: [
    {
      siteContext: 'search_bar',
      keywords: ['vpn', 'privacy'],
      images: { desktop: 'banners/surfshark-wide.svg', mobile: 'banners/surfshark.svg' },
      link: '/_sandbox/outside/site/partner/vpn?user={userId}',
    },
  ] as Advert[],
  trackedMovements: [] as unknown[],
});
