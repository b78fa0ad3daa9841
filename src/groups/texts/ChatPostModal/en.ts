const texts = {
  title: 'Access to the Chat',
  description:
    'You can write in the group chat as soon as you have been accepted into the group.\nPress “JOIN THE GROUP” to send your request.',
  button: 'Got it',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    ChatPostModal: typeof texts;
  }
}
