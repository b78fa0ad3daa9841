const texts = {
  tos: 'Ho letto le regole di condivisione di questo servizio e le rispetterò',
  tosCustom: 'Il fornitore di $$ permette la condivisione, e rispetterò le sue condizioni',
  rules: 'Leggi le regole',
};

export default texts;
