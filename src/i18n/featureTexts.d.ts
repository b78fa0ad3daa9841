/** Loader of all texts in a feature's `texts` folder. */
declare module '*/texts' {
  const texts: import('./loadTranslations').Loader;
  export default texts;
}

declare module '*/firstTexts' {
  const texts: import('./loadTranslations').Loader;
  export default texts;
}
