const texts = {
  title: 'Scegli la copertina',
  description: 'Scegli un’immagine che rappresenti il servizio che condividi',
  upload: 'Carica immagine',
  confirm: 'Conferma',
  cancel: 'Annulla',
  cover: 'Copertina {{number}}',
};

export default texts;
