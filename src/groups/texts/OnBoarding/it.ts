const texts = {
  Share: {
    joinTitle: 'DIVENTA PARTECIPANTE',
    joinDescription: 'Entra in un gruppo già attivo',
    joinButton: 'ENTRA IN UN GRUPPO',
    createTitle: 'DIVENTA ADMIN',
    createDescription:
      'Condividi un tuo servizio con altre persone e ricevi le loro quote direttamente su Mivelo',
    createButton: 'CREA UN GRUPPO',
  },
};

export default texts;
