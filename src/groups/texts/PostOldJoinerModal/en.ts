const texts = {
  title: 'Welcome back!',
  description: {
    body: 'You have been a member of this group before.\n\n&&',
    footer: "To come back, send the admin a new request. You pay only once it's accepted.",
  },
  button: 'Join again',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostOldJoinerModal: typeof texts;
  }
}
