const texts = {
  close: {
    title: 'It looks like your session has timed out',
    button: 'Reconnect',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    ChatPrivate: typeof texts;
  }
}
