const texts = {
  title: 'Altre azioni',
  invite: 'Invita nel gruppo',
  editRating: 'Modifica la valutazione',
  askRefund: 'Chiedi un rimborso',
  cancelRefund: 'Annulla il rimborso',
  quit: 'Lascia il gruppo',
  cancel: 'Ritira la richiesta',
};

export default texts;
