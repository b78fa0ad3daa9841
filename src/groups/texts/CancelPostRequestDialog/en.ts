const texts = {
  title: 'Cancel Request',
  description: 'By clicking on CONFIRM, you will cancel your participation request for this group',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    CancelPostRequestDialog: typeof texts;
  }
}
