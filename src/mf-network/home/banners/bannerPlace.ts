/** The place of the banner near the top of the home, by which the device knows its room. */
export const BANNER = 'banner';
