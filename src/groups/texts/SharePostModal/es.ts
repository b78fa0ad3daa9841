const texts = {
  title: 'Invita a alguien al grupo',
  inviteVia: 'Invita por',
  inviteFriends: 'Invita a tus amigos de Mivelo',
  findFriends: 'Encuentra a tus amigos',
  search: 'Busca por nombre',
};

export default texts;
