const texts = {
  profile: 'Perfil',
  trust: 'Fiabilidad',
  wallet: 'Wallet',
  invite: 'Invita Amigos',
  support: 'Ayuda',
  settings: 'Ajustes',
  logout: 'Salir',
};

export default texts;
