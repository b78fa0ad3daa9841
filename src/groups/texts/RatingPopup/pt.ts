const texts = {
  leaveReview: 'Deixa a tua avaliação',
  editRatingHeader: 'A tua avaliação',
  overallRating: 'Avaliação geral',
  speedRating: 'O admin responde depressa?',
  kindnessRating: 'O admin é simpático?',
  communicationRating: 'O grupo está bem gerido?',
  editRatingButton: 'Atualizar',
  sendRating: 'Enviar',
};

export default texts;
