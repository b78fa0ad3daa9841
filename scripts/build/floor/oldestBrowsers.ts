/**
 * The oldest browsers that the app runs in, by their names in the compatibility data. The first of each engine that knows
 * import maps; older ones are told so by the host page. Of Chrome it is the last for phones with Android 6: an older one that
 * knows import maps is on no phone that can get a newer.
 */
export const OLDEST = { safari_ios: '16.4', firefox: '108', chrome: '106' } as const;

export type BrowserName = keyof typeof OLDEST;

/** What the build may write, for scripts and styles. */
export const TARGET = [`ios${OLDEST.safari_ios}`, `firefox${OLDEST.firefox}`, `chrome${OLDEST.chrome}`];
