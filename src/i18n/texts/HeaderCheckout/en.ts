const texts = {
  relation: 'Confirm relationship',
  send: 'Send payment',
  step: 'Step && of &&',
  stepDesktop: '&&. &&',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    HeaderCheckout: typeof texts;
  }
}
