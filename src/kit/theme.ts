/** The colours that texts, icons and grounds may wear; `styles/tokens.css` says what each looks like. */
export type ColorName =
  'violet' | 'red' | 'green' | 'yellow' | 'blue' | 'black' | 'gray' | 'light-gray' | 'white';

export const colorNamed = (name: ColorName): string => `var(--${name})`;

/** Grounds on which white can't be read. */
export const isLight = (name: string): boolean => name === 'white' || name === 'light-gray';

/** What a token holds, for where no style sheet reaches: the frames of the payment provider, the phone's bars. */
export const tokenValue = (name: `--${string}`): string =>
  getComputedStyle(document.documentElement).getPropertyValue(name).trim();
