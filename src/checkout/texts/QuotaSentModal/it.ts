const texts = {
  title0: 'Sei dentro!',
  description0: 'La tua quota è pagata. Saluta l’admin nella chat del gruppo.',
  title1: 'Ottieni l’accesso',
  description1: 'L’admin ti dà l’accesso, nel gruppo o in chat.',
  title2: 'Qualcosa non funziona?',
  description2: 'Scrivi prima all’admin. Se non si risolve, puoi chiedere un rimborso.',
  button: 'Avanti',
  buttonEnd: 'Fatto',
};

export default texts;
