const texts = {
  inputPlaceholder: 'Scrivi qualcosa',
  lastLoginUnknown: 'sconosciuto',
  errorOutside: 'Solo chi è in questo gruppo può leggere e scrivere qui',
  empty: 'Nessuno ha ancora scritto. Saluta tutti!',
  send: 'Invia',
  emoji: 'Emoji',
  findEmoji: 'Cerca un’emoji',
  pin: 'Fissa questo messaggio',
  unpin: 'Non fissare più questo messaggio',
  toEnd: 'Vai all’ultimo messaggio',
  onItsWay: 'Invio in corso...',
  notSent: 'Non inviato',
  sendAgain: 'Invia di nuovo',
  takeBack: 'Riprendi il testo',
};

export default texts;
