const texts = {
  button: 'Go',
  description: 'Open any screen by its address',
  route: 'Address',
  routePlaceholder: 'e.g. /home/full',
  title: 'Go to a screen',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    DevNavigator: typeof texts;
  }
}
