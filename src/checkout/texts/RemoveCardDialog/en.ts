const texts = {
  title: 'Remove your card?',
  description: 'You will have to type it in again before your next payment.',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    RemoveCardDialog: typeof texts;
  }
}
