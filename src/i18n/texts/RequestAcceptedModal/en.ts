const texts = {
  title: 'Request successfully accepted',
  description:
    'A new member will appear in your group as soon as the share is paid.\n\nThe chat is the place to say hello and explain how the service works.',
  button: 'Go to Chat',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    RequestAcceptedModal: typeof texts;
  }
}
