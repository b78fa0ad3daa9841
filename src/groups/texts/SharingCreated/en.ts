const texts = {
  empty: 'You have not created any groups',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    SharingCreated: typeof texts;
  }
}
