const texts = {
  title: 'Convida alguém para o grupo',
  inviteVia: 'Convida por',
  inviteFriends: 'Convida os teus amigos na Mivelo',
  findFriends: 'Encontra os teus amigos',
  search: 'Procura por nome',
};

export default texts;
