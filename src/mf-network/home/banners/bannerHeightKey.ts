export const BANNER_HEIGHT_KEY = 'banner';
