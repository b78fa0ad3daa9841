const texts = {
  accept: 'Accetta',
  refuse: 'Rifiuta',
  dismiss: 'Elimina notifica',
};

export default texts;
