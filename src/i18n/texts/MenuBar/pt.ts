const texts = {
  profile: 'Perfil',
  trust: 'Confiança',
  wallet: 'Carteira',
  invite: 'Convide amigos',
  support: 'Suporte',
  settings: 'Definições',
  logout: 'Sair',
};

export default texts;
