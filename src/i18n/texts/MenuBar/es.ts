const texts = {
  profile: 'Perfil',
  trust: 'Fiabilidad',
  wallet: 'Wallet',
  invite: 'Invita a amigos',
  support: 'Ayuda',
  settings: 'Ajustes',
  logout: 'Salir',
};

export default texts;
