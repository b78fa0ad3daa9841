const texts = {
  find: 'Buscar',
  continue: 'Continuar',
  'NavBar.items.network': 'Network',
  'NavBar.items.groups': 'Grupos',
  'NavBar.items.social': 'Contactos',
  'NavBar.items.menu': 'Menú',
  appVersion: 'Versión de la app',
};

export default texts;
