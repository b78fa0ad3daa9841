const texts = {
  avatarMenu: {
    account: 'Account',
    contacts: 'Contatti',
    faqs: 'Aiuto',
    logout: 'Esci',
    trust: 'Affidabilità',
    wallet: 'Wallet',
  },
  groupMenu: {
    create: 'Crea gruppo',
    created: 'Creati',
    joined: 'Partecipo',
    network: 'Network',
    pending: 'In attesa',
    sharings: 'I miei gruppi',
  },
};

export default texts;
