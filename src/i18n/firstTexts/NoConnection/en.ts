const texts = {
  body: "You're offline. Check your connection and try again.",
  button: 'Try again',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    NoConnection: typeof texts;
  }
}
