const texts = {
  title: 'Find more joiners',
  description:
    'Share this invitation link on Facebook or WhatsApp to drastically increase the chance of finding new joiners right away',
  quote:
    "I'm sharing && on Mivelo!\n\nJoin my group to get && for just && monthly.\nI still have && free slots, hurry, don’t wait any longer!",
  slots: '&&/&& slots available',
  button: { later: 'Later' },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    SharePostsModal: typeof texts;
  }
}
