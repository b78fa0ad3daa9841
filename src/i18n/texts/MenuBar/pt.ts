const texts = {
  profile: 'Perfil',
  trust: 'Confiança',
  wallet: 'Carteira',
  invite: 'Convida amigos',
  support: 'Suporte',
  settings: 'Definições',
  logout: 'Sair',
};

export default texts;
