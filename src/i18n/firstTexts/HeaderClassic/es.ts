const texts = {
  avatarMenu: {
    account: 'Cuenta',
    contacts: 'Contactos',
    faqs: 'Ayuda',
    logout: 'Salir',
    trust: 'Fiabilidad',
    wallet: 'Wallet',
  },
  groupMenu: {
    create: 'Crear grupo',
    created: 'Creados',
    joined: 'Participo',
    network: 'Network',
    pending: 'Pendientes',
    sharings: 'Mis grupos',
  },
};

export default texts;
