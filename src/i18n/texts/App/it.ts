const texts = {
  spinnerAuth: 'Accesso in corso…',
  spinnerUser: 'Caricamento del profilo…',
};

export default texts;
