/** Colours for texts, icons and backgrounds, defined in `styles/tokens.css`. */
export type ColorName =
  'violet' | 'red' | 'green' | 'yellow' | 'blue' | 'black' | 'gray' | 'light-gray' | 'white';

export const colorNamed = (name: ColorName): string => `var(--${name})`;

/** Whether white text is unreadable on this background. */
export const isLight = (name: string): boolean => name === 'white' || name === 'light-gray';

/**
 * Value of a design token, for targets outside the style sheets: the payment provider's iframes and the
 * phone's status bar.
 */
export const tokenValue = (name: `--${string}`): string =>
  getComputedStyle(document.documentElement).getPropertyValue(name).trim();
