export const wideScreen = () => window.matchMedia('(min-width: 960px)');

/** The same as `useIsWide`, for who asks once. */
export const isWide = (): boolean => wideScreen().matches;
