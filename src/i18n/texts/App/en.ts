const texts = {
  spinnerAuth: 'Logging you in…',
  spinnerUser: 'Loading your profile…',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    App: typeof texts;
  }
}
