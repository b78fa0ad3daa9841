const texts = {
  find: 'Procurar',
  continue: 'Continuar',
  'NavBar.items.network': 'Rede',
  'NavBar.items.groups': 'Grupos',
  'NavBar.items.social': 'Contactos',
  'NavBar.items.menu': 'Menu',
  'NavBar.items.help': 'Ajuda',
  appVersion: 'Versão da app',
};

export default texts;
