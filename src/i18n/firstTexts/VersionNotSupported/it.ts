const texts = {
  button: 'Aggiorna',
  description: 'Questa versione di Mivelo non funziona più.\nAggiorna l’app per continuare a condividere.',
  title: 'È ora di aggiornare',
};

export default texts;
