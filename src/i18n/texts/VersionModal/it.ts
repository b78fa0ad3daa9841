const texts = {
  button: 'Aggiorna ora',
  description: 'L’app che stai usando non è aggiornata.\n\nPremi qui sotto per passare all’ultima versione.',
  title: 'Nuova versione disponibile',
};

export default texts;
