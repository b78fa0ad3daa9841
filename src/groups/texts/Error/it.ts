const texts = {
  POST_NOT_FOUND: 'Questo gruppo non esiste più',
  RatingPopup: {
    empty: 'Scegli prima le stelle',
    send: 'Non siamo riusciti a salvare la tua valutazione. Riprova.',
  },
};

export default texts;
