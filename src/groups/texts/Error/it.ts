const texts = {
  RatingPopup: {
    empty: 'Scegli prima le stelle',
    send: 'Non siamo riusciti a salvare la tua valutazione. Riprova.',
  },
};

export default texts;
