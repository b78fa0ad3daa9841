const texts = {
  RatingPopup: {
    empty: 'Escolhe primeiro as estrelas',
    send: 'Não conseguimos guardar a tua avaliação. Tenta de novo.',
  },
};

export default texts;
