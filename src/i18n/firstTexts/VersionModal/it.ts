const texts = {
  button: 'Aggiorna ora',
  description: 'L’app che stai usando non è aggiornata.\n\nPremi qui sotto per passare all’ultima versione.',
  title: 'Nuova versione disponibile',
  progress: 'Download in corso: {{share}}%',
  failed: 'Non siamo riusciti a scaricare la nuova versione. Controlla la connessione e riprova.',
  typed: 'Con l’aggiornamento perderai quello che hai scritto qui. Se ti serve, copialo prima.',
};

export default texts;
