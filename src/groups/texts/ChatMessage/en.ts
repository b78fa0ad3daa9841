const texts = {
  deletedUser: 'Deleted User',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    ChatMessage: typeof texts;
  }
}
