const texts = {
  button: 'Update',
  description: 'This version of Mivelo no longer works.\nUpdate the app to keep sharing.',
  title: 'Time for an update',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    VersionNotSupported: typeof texts;
  }
}
