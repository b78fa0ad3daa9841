const texts = {
  title: 'Invita qualcuno nel gruppo',
  inviteVia: 'Invita con',
  inviteFriends: 'Invita i tuoi amici su Mivelo',
  findFriends: 'Trova i tuoi amici',
  search: 'Cerca per nome',
};

export default texts;
