const texts = {
  compression: 'Stiamo preparando l’immagine',
  generic: 'Caricamento',
  removeCard: 'Stiamo rimuovendo la carta',
  saveCard: 'Stiamo salvando la carta',
};

export default texts;
