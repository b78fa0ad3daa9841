declare module '*/texts' {
  const texts: import('./loadTranslations').TranslationLoader;
  export default texts;
}

declare module '*/firstTexts' {
  const texts: import('./loadTranslations').TranslationLoader;
  export default texts;
}
