declare module '*/texts' {
  const texts: import('./loadTranslations').Loader;
  export default texts;
}

declare module '*/firstTexts' {
  const texts: import('./loadTranslations').Loader;
  export default texts;
}
