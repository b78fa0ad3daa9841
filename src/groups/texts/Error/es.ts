const texts = {
  POST_NOT_FOUND: 'Este grupo ya no existe',
  Chat: {
    send: 'No hemos podido enviar tu mensaje. Lo tienes de nuevo donde lo escribiste.',
  },
  RatingPopup: {
    empty: 'Primero elige las estrellas',
    send: 'No hemos podido guardar tu valoración. Inténtalo de nuevo.',
  },
};

export default texts;
