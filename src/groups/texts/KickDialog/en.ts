const texts = {
  title: 'Remove Joiner',
  description:
    'Note: if you continue, this user will be removed from your group after the validity of the last share they sent has expired &&',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    KickDialog: typeof texts;
  }
}
