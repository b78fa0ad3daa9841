const texts = {
  postV2: 'Join my group to share together the price of {{title}}',
  network: 'Share on {{network}}',
  copy: 'Copy the link',
  more: 'Other ways to share',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    ShareSocial: typeof texts;
  }
}
