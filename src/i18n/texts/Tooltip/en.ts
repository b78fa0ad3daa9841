const texts = {
  disabled: 'Not available right now',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Tooltip: typeof texts;
  }
}
