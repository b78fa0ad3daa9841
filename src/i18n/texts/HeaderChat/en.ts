const texts = {
  chatInfo: 'Chat info',
  title: 'Group Chat',
  detail: 'Participants',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    HeaderChat: typeof texts;
  }
}
