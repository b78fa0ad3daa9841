const texts = {
  cancel: 'Go back',
  confirm: 'Confirm',
  submit: 'OK',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    DialogModal: typeof texts;
  }
}
