/**
 * Oldest supported browsers, by their names in the compatibility data. For Safari and Firefox, the first
 * versions with import maps. For Chrome, the last version for phones with Android 6. Browsers without import
 * maps show a message from the host page.
 */
export const OLDEST = { safari_ios: '16.4', firefox: '108', chrome: '106' } as const;

export type BrowserName = keyof typeof OLDEST;

export const TARGET = [`ios${OLDEST.safari_ios}`, `firefox${OLDEST.firefox}`, `chrome${OLDEST.chrome}`];
