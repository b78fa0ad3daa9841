const texts = {
  title: 'Your group is online!',
  description: 'You are now a group admin and you can share your account && with other users',
  listOne: 'People find your group and ask to join',
  listTwo: 'You get a message and choose whom to accept',
  listThree: 'They pay, and the money arrives in your wallet',
  button: 'Go to the group',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostCreatedSuccess: typeof texts;
  }
}
