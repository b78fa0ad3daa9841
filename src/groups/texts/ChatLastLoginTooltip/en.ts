const texts = {
  online: 'online',
  content: 'last access: $$',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    ChatLastLoginTooltip: typeof texts;
  }
}
