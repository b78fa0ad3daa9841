const texts = {
  title: 'Rimuovi dal gruppo',
  description: 'Se continui, questa persona uscirà dal tuo gruppo alla scadenza dell’ultima quota pagata &&',
};

export default texts;
