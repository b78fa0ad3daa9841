const texts = {
  searchPlaceholder: 'Procurar grupos',
  home: 'Início',
  account: 'Conta',
  referral: 'Convida amigos',
  notifications: 'Notificações',
};

export default texts;
