const texts = {
  POST_NOT_FOUND: 'Este grupo já não existe',
  Chat: {
    send: 'Não conseguimos enviar a tua mensagem. Está de novo onde a escreveste.',
  },
  RatingPopup: {
    empty: 'Escolhe primeiro as estrelas',
    send: 'Não conseguimos guardar a tua avaliação. Tenta de novo.',
  },
};

export default texts;
