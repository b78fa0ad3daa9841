const texts = {
  title: 'Seen by $$',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    ChatSeenBy: typeof texts;
  }
}
