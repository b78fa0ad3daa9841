const texts = {
  find: 'Cerca',
  continue: 'Continua',
  'NavBar.items.network': 'Network',
  'NavBar.items.groups': 'Gruppi',
  'NavBar.items.social': 'Contatti',
  'NavBar.items.menu': 'Menù',
  appVersion: 'Versione dell’app',
};

export default texts;
