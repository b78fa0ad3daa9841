const texts = {
  inputPlaceholder: 'Start typing an address',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    GeoSuggestForm: typeof texts;
  }
}
