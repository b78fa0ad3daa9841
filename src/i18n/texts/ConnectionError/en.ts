const texts = {
  message: 'Oops, it looks like there was a connection error!',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    ConnectionError: typeof texts;
  }
}
