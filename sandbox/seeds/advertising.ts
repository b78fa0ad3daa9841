interface Advert {
  siteContext: string;
  /** Shown when the visitor's words hold one of these; always when there are none. */
  keywords: string[];
  /** Where its pictures lie on the image service. */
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
  /** What the app reported of its visitors' ways. */
  trackedMovements: [] as unknown[],
});
