const texts = {
  title: 'Choose the cover',
  description: 'Select an image that represents the service you share',
  upload: 'Upload image',
  confirm: 'Confirm',
  cancel: 'Cancel',
  cover: 'Cover {{number}}',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostEditCover: typeof texts;
  }
}
