const texts = {
  online: 'online',
  lastLogin: 'last online: $$',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    ProfileRow: typeof texts;
  }
}
