const texts = {
  contactNetwork: "My Contacts' Groups",
  fullNetwork: 'Network',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Home: typeof texts;
  }
}
