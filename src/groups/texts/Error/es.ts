const texts = {
  POST_NOT_FOUND: 'Este grupo ya no existe',
  RatingPopup: {
    empty: 'Primero elige las estrellas',
    send: 'No hemos podido guardar tu valoración. Inténtalo de nuevo.',
  },
};

export default texts;
