const texts = {
  searchPlaceholder: 'Buscar grupos',
  home: 'Inicio',
  account: 'Cuenta',
  referral: 'Invita a amigos',
  notifications: 'Notificaciones',
};

export default texts;
