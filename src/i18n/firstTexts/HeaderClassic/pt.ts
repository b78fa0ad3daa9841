const texts = {
  avatarMenu: {
    account: 'Conta',
    contacts: 'Contactos',
    faqs: 'Ajuda',
    logout: 'Sair',
    trust: 'Confiança',
    wallet: 'Carteira',
  },
  groupMenu: {
    create: 'Criar grupo',
    created: 'Criados',
    joined: 'Participo',
    network: 'Rede',
    pending: 'Pendentes',
    sharings: 'Os meus grupos',
  },
};

export default texts;
