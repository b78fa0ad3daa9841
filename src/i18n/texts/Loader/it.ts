const texts = {
  compression: 'Prepariamo la tua immagine',
  generic: 'Caricamento',
  removeCard: 'Rimuoviamo la tua carta di credito',
  saveCard: 'Salviamo la tua carta di credito',
};

export default texts;
