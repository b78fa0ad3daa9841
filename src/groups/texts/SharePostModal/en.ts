const texts = {
  title: 'Invite someone to join',
  inviteVia: 'Invite via',
  inviteFriends: 'Invite friends on Mivelo',
  findFriends: 'Find your Friends',
  search: 'Search by name',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    SharePostModal: typeof texts;
  }
}
