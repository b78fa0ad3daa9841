const texts = {
  pending: 'Pending',
  joined: 'Joined',
  created: 'Created',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Sharings: typeof texts;
  }
}
