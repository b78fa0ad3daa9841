const texts = {
  Errors: {
    state: "This city isn't in the state you chose",
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    CityAutoCompleteField: typeof texts;
  }
}
