const texts = {
  isWriting: '$$ is writing...',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    ChatModule: typeof texts;
  }
}
