const texts = {
  accept: 'Accept',
  refuse: 'Cancel',
  dismiss: 'Remove notification',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Request: typeof texts;
  }
}
