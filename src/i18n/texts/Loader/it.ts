const texts = {
  compression: 'Stiamo preparando la tua immagine',
  generic: 'Caricamento',
  removeCard: 'Stiamo rimuovendo la tua carta di credito',
  saveCard: 'Stiamo salvando la tua carta di credito',
};

export default texts;
