const texts = {
  leaveReview: 'Deja tu valoración',
  editRatingHeader: 'Tu valoración',
  overallRating: 'Valoración general',
  speedRating: '¿El admin responde rápido?',
  kindnessRating: '¿El admin es amable?',
  communicationRating: '¿El grupo está bien llevado?',
  editRatingButton: 'Actualizar',
  sendRating: 'Enviar',
};

export default texts;
