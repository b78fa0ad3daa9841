const texts = {
  RatingPopup: {
    empty: 'Primero elige las estrellas',
    send: 'No hemos podido guardar tu valoración. Inténtalo de nuevo.',
  },
};

export default texts;
