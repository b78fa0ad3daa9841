export const wideScreen = () => window.matchMedia('(min-width: 960px)');

/** Like `useIsWide`, without updates. */
export const isWide = (): boolean => wideScreen().matches;
