const texts = {
  empty: {
    title: 'Chiudi il gruppo',
    description: 'Vuoi davvero chiudere il tuo gruppo?',
  },
  full: {
    title: 'Sospendi il gruppo',
    description:
      'Prima di continuare: i partecipanti devono poter usare il servizio fino al &&\n\nDopo usciranno dal gruppo, che si chiuderà da solo\n\n&&\nSe hanno problemi con il servizio, hanno diritto a un rimborso',
    remember: 'Ricorda!',
  },
};

export default texts;
