const texts = {
  POST_NOT_FOUND: 'Este grupo já não existe',
  RatingPopup: {
    empty: 'Escolhe primeiro as estrelas',
    send: 'Não conseguimos guardar a tua avaliação. Tenta de novo.',
  },
};

export default texts;
