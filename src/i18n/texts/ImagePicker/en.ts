const texts = {
  title: 'Choose a picture',
  library: 'From your photos',
  camera: 'Take a photo',
  cancel: 'Cancel',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    ImagePicker: typeof texts;
  }
}
