/** Key under which the height of the home page's banner is stored. */
export const BANNER_HEIGHT_KEY = 'banner';
