const texts = {
  leaveReview: 'Lascia una valutazione',
  editRatingHeader: 'La tua valutazione',
  overallRating: 'Valutazione complessiva',
  speedRating: 'L’admin risponde in fretta?',
  kindnessRating: 'L’admin è gentile?',
  communicationRating: 'Il gruppo è gestito bene?',
  editRatingButton: 'Aggiorna',
  sendRating: 'Invia',
};

export default texts;
